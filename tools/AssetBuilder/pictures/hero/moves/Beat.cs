/// <summary>A pose on its frame, and how the way to the next one is gone.</summary>
public readonly record struct Beat(int Frame, Pose Pose, Ease Ease = Ease.Smooth);
