namespace app;

/// <summary>The music that a scene can ask for.</summary>
public enum BgmTrack { Field, Camp, Village, Battle, Intro, None }
