namespace app.manager;

/// <summary>All collision controllers of the scene, in the order in which they are tested, and the bodies that push each other apart.</summary>
[Runs(Phase.Managers, Late.Press)]
public sealed partial class CollisionSystem : Singleton<CollisionSystem>
{
    readonly List<CollisionContoller> registry = [];

    // The bodies that can be hit, and for each controller where its own begin.
    readonly CircleRow hittable = new();
    readonly List<int> owners = [], firstOf = [];
    long collectedAt = -1;

    public IReadOnlyList<CollisionContoller> controllers => registry;

    public void addContoller(CollisionContoller controller)
    {
        if (controller.Priority == 1) registry.Insert(0, controller);
        else registry.Add(controller);
    }

    public void removeController(CollisionContoller controller) => registry.Remove(controller);

    /// <summary>The next controller behind this one in the registry whose body an attack may touch, or -1. Anything may have moved in between.</summary>
    internal int nextTouched(in Capsule2D attack, int after)
    {
        if (collectedAt != World.Steps) collectBodies();
        if (after + 1 >= firstOf.Count) return -1;
        const float rounding = 0.01f;
        var centre = attack.isSphere ? attack.p0 : (attack.p0 + attack.p1) / 2;
        float reach = attack.radius + rounding + (attack.isSphere ? 0 : Vector2.Distance(attack.p0, centre));
        int found = hittable.next(firstOf[after + 1], centre, reach);
        return found < 0 ? -1 : owners[found];
    }

    /// <summary>Bodies were added or may have moved since they were last looked at.</summary>
    internal void markBodiesChanged() => collectedAt = -1;

    void collectBodies()
    {
        collectedAt = World.Steps;
        hittable.clear();
        owners.Clear();
        firstOf.Clear();
        for (int i = 0; i < registry.Count; i++)
        {
            firstOf.Add(hittable.count);
            if (!registry[i].IsShown) continue;
            for (int shape = 0; shape < registry[i].getDamageCount(); shape++)
            {
                var body = registry[i].getDamageCapsule(shape);
                hittable.add(body.p0, body.radius);
                owners.Add(i);
            }
        }
    }

    protected override void OnLateUpdate()
    {
        if (GameManager.Instance is not { isHeld: true }) pressBodies();
    }
}
