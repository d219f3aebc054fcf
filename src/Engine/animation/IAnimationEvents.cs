namespace Engine;

/// <summary>Hears the events in the clips of an animator on the same object.</summary>
public interface IAnimationEvents
{
    void OnAnimationEvent(string name);
}
