namespace app;

/// <summary>How far a match is: waiting for its slimes, counted in, being played.</summary>
public enum SlimeFeverPhase { Wait, Countdown, Loop }
