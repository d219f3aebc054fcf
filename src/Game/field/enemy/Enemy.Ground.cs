namespace app;

/// <summary>What lies under its feet, and the room that it never leaves.</summary>
public abstract partial class Enemy
{
    const float SpikeRest = 60;
    const int SpikePart = 10;
    float tileDamageTimer;

    /// <summary>No pit is in its way.</summary>
    bool isFlyer => Parameter.hasFlag(CharacterFlags.Flyer);

    /// <summary>Where it last stood on firm ground.</summary>
    public Vector3 lastTPos { get; private set; }

    public override void checkTile()
    {
        if (stage == null) return;
        var tile = stage.getTileAttribute(position);
        if (tile is TileAttribute.Ground or TileAttribute.Brick or TileAttribute.Grass or TileAttribute.Snow) lastTPos = position;
        if (tile == TileAttribute.Spike && !isDead && tileDamageTimer <= 0 && !isFlyer) takeSpikeDamage();
    }

    void takeSpikeDamage()
    {
        tileDamageTimer = SpikeRest;
        int damage = maxHP / SpikePart;
        GameView.Instance?.requestNumber(cog, damage, ColorResource.ElementColors.damageOverTime);
        addHP(-damage);
        setColor(new(1, 0, 0, 1), FlashFrames);
        SEManager.Instance?.RequestSE(SE.hit);
        if (!isDead) return;
        targetPosition = position;
        die(GameManager.Instance?.primaryPlayer);
    }

    /// <summary>A leap may rise over the northern wall.</summary>
    void stayInRoom()
    {
        if (chunk is not { } room) return;
        position = new(Math.Clamp(position.X, room.low.X, room.high.X), Math.Clamp(position.Y, room.low.Y + lift, room.high.Y + lift), position.Z);
    }
}
