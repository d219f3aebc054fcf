namespace app.manager;

/// <summary>Chooses in every frame the one thing that the hero could use, and lets him use it.</summary>
[Runs(Phase.Managers)]
public sealed class InteractableManager : Singleton<InteractableManager>
{
    const float Ahead = 16, RestFrames = 20;

    // In the order in which they came: of two at the same distance the first counts.
    readonly List<InteractableBase> interactables = [];
    InteractableBase? lastUsed;
    float restTimer;

    /// <summary>The nearest thing in reach; of two beside him the one that he looks at.</summary>
    public InteractableBase? targetInteractable { get; private set; }

    /// <summary>What Submit would use now.</summary>
    public InteractableBase? offered { get; private set; }

    /// <summary>A message is open: nothing else is used. The message sets it in every frame.</summary>
    public bool isTalking { get; set; }

    static Player? player => GameManager.Instance?.primaryPlayer;

    /// <summary>The player looks after a freed lantern, while the hero may walk on to the chest and the way out.</summary>
    static bool isOutOfSight => player is { } hero && GameCamera.uiCamera is { } eye && !eye.View.Sees(hero.position, 0);

    /// <summary>Gives it an icon, which goes when the thing goes.</summary>
    public void register(InteractableBase target, Vector3 offset)
    {
        interactables.Add(target);
        if (GameManager.Instance?.requestIcon() is not { } icon) return;
        (icon.target, icon.offset, icon.Object.LocalEuler) = (target, GameConstants.above(offset), GameConstants.facingCamera);
    }

    public void unregister(InteractableBase target) => interactables.Remove(target);

    /// <summary>The story has moved on: who has something new to say?</summary>
    public void reflesh()
    {
        foreach (var interactable in interactables) interactable.reflesh();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameData.onFlagsChanged += reflesh;
    }

    protected override void OnDestroy()
    {
        GameData.onFlagsChanged -= reflesh;
        base.OnDestroy();
    }

    protected override void OnUpdate()
    {
        bool isLeaving = SystemManager.current.isAwaitAreaChange;
        foreach (var interactable in interactables) interactable.isDisp = !isLeaving && interactable.Object.IsActiveInScene;
        (targetInteractable, offered) = (isLeaving ? null : findNearest(), null);
        if (targetInteractable is { lockType: InteractLockType.None } target && !isTalking && player is { isWaitOrRun: true }) offerOrUse(target);
        restTimer = isTalking ? RestFrames : restTimer - DeltaTimeController.global;
        isTalking = false;
    }

    InteractableBase? findNearest()
    {
        if (player is not { isDead: false } hero) return null;
        InteractableBase? nearest = null;
        float best = float.MaxValue;
        var seen = hero.position + VectorMath.unit(hero.moveDirection) * Ahead;
        foreach (var interactable in interactables)
        {
            if (!interactable.isDisp || !interactable.isActive) continue;
            float range = interactable.range, distance = VectorMath.distanceSQ(seen, interactable.front);
            if (distance < best && VectorMath.distanceSQ(hero.position, interactable.front) <= range * range) (nearest, best) = (interactable, distance);
        }
        return nearest;
    }

    void offerOrUse(InteractableBase target)
    {
        if (GameManager.Instance is { restrictInput: true } || isOutOfSight || AppInput.Instance is not { } input) return;
        offered = target;
        if (GameView.Instance is { } screen) screen.isInteract = true;
        if (!input.isSubmit) return;
        input.setRestrictInput(); // or the same press would also strike
        if (restTimer > 0 && target == lastUsed) restTimer = RestFrames; // he is still clicking the talk away, and would begin it anew
        else (lastUsed = target).onInteract();
    }
}
