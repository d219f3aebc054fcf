/*
 * Tells kinds of hit effect apart; None is the default value.
 */
namespace app;

public enum HitEffectKind { None, Slash, Energy, Blow }
