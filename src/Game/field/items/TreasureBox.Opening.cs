/*
 * Plays the opening of a chest as a small state machine. onInteract calls open, which starts
 * Squash; OnUpdate then adds up the time and moves on through Spawn to Fade, after which the
 * object is destroyed. Each change goes through enter, which sets the timer back to 0. spawn takes
 * the rewards from contents by spawnIndex, so fill must have run first. empty runs the remaining
 * spawns at once.
 */
namespace app;

/// <summary>It opens: the lid goes up, one thing after the other jumps out, and it fades.</summary>
public sealed partial class TreasureBox
{
    /// <summary>
    /// The order counts: OnUpdate treats all that comes after Squash as open when it sets the
    /// sorting order.
    /// </summary>
    enum Opening { Closed, Squash, Spawn, Fade }

    const float LidFrames = 10, SpawnFrames = 2, FadeFrames = 60, ZoomFrames = 45, Behind = 48, Beside = 40;
    static readonly Vector3 mouth = new(0, 16, 0);

    Opening openPhase;
    float openTimer;
    int spawnIndex;

    void open()
    {
        openPhase = Opening.Squash;
        hideIcon = true;
        // isActive doesn't look at openPhase, so the chest has to leave the manager here.
        InteractableManager.Instance?.unregister(this);
        SEManager.Instance?.RequestSE(rarity >= ItemRarity.Rare ? SE.preciousChest : SE.chest);
        if (!SystemManager.current.isTutorial) GameManager.Instance?.gameCamera?.requestZoom(ZoomFrames);
        spriteID = MapMarkerKind.None;
        var size = Object.LocalScale; // a small one stays small
        // Height and width run as two sequences side by side. The picture changes after LidFrames,
        // 10, while the first squash of 14 is still running.
        Object.Sequence().Append(Object.TweenScaleY(size.Y * 0.5f, 14)).Append(Object.TweenScaleY(size.Y * 1.5f, 10)).Append(Object.TweenScaleY(size.Y, 12));
        Object.Sequence().Append(Object.TweenScaleX(size.X * 1.5f, 14)).Append(Object.TweenScaleX(size.X, 10));
    }

    protected override void OnUpdate()
    {
        if (openPhase == Opening.Closed) return;
        openTimer += DeltaTimeController.global;
        switch (openPhase)
        {
            case Opening.Squash when openTimer >= LidFrames:
                enter(Opening.Spawn);
                spriteRenderer.Sprite = Assets.Get(ThingSprites.openChests[(int)rarity]);
                Light.Play();
                break;
            // A long frame lets several things out: with the timer at 5, two spawns take 2 each
            // and 1 is left over. The phase is checked again because the last spawn enters Fade.
            case Opening.Spawn:
                while (openPhase == Opening.Spawn && openTimer >= SpawnFrames) spawn();
                break;
            case Opening.Fade when openTimer >= FadeFrames:
                Object.Destroy();
                break;
            case Opening.Fade:
                spriteRenderer.Alpha = 1 - openTimer / FadeFrames;
                break;
        }
        if (openPhase > Opening.Squash) spriteRenderer.Order = Lighting.Order = hidesSomething ? 0 : -1; // what jumps out comes down behind it, and wouldn't be seen
    }

    /// <summary>The hero, his companion, a bush or a box would stand on it.</summary>
    bool hidesSomething => Array.Exists(GameManager.Instance?.players ?? [], somebody => somebody.Exists() && isRightBehind(somebody.position))
        || EnemyManager.Instance is { } near && near.activateTargets.Exists(thing => !thing.isHidden && isRightBehind(thing.position));

    /// <summary>
    /// Both limits are exclusive: for a chest at Y 100, places between 100 and 148 count, if they
    /// are less than 40 to either side.
    /// </summary>
    bool isRightBehind(Vector3 place) => place.Y > position.Y && place.Y < position.Y + Behind && MathF.Abs(place.X - position.X) < Beside;

    void enter(Opening next) => (openPhase, openTimer) = (next, 0);

    void spawn()
    {
        // Subtracts instead of clearing, so that the remainder counts towards the next thing.
        openTimer -= SpawnFrames;
        if (SystemManager.current.isTutorial) spawnFirstGear();
        else
            do
            {
                // The body runs at least once, and the check lets an empty list pass on to Fade. A
                // hidden chest repeats it until all its contents are out in one step.
                if (spawnIndex < contents.Count) contents[spawnIndex++].spawn(position + mouth, false);
            }
            while (IsHidden && spawnIndex < contents.Count);
        // The tutorial ignores contents and is done after one spawn.
        if (SystemManager.current.isTutorial || spawnIndex == contents.Count) enter(Opening.Fade);
    }

    /// <summary>Whoever leaves doesn't wait until the last thing has jumped out.</summary>
    public void empty()
    {
        // A closed chest is left as it is. The loop ends because each spawn either advances
        // spawnIndex or enters Fade, and the timer, which may fall below 0 meanwhile, is reset
        // there.
        if (openPhase == Opening.Squash) enter(Opening.Spawn);
        while (openPhase == Opening.Spawn) spawn();
    }

    /// <summary>The lesson on equipment needs something to wear.</summary>
    void spawnFirstGear()
    {
        give(ItemSlot.Weapon, WeaponKind.Sword, WeightClass.Bare);
        give(ItemSlot.Armor, WeaponKind.Bare, WeightClass.Normal);

        void give(ItemSlot slot, WeaponKind kind, WeightClass weight) =>
            GameManager.Instance?.requestCommonDrop(position)?.setEquipment(ParameterMaster.makeItem(1, ItemRarity.Common, slot, 0, kind, weight, 0));
    }
}
