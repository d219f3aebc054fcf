namespace app.manager;

/// <summary>Knows everything that can be used, and which of it is nearest to the hero.</summary>
[Runs(Phase.Managers)]
public sealed class InteractableManager : Singleton<InteractableManager>
{
    readonly List<InteractableBase> interactables = [];

    /// <summary>What Submit would use now.</summary>
    public InteractableBase? targetInteractable { get; private set; }

    /// <summary>A talk is under way: nothing else is used.</summary>
    public bool isTalking { get; set; }

    public void register(InteractableBase target, Vector3 offset) => interactables.Add(target);
    public void unregister(InteractableBase target) => interactables.Remove(target);
}
