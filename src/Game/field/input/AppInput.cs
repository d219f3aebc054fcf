namespace app.manager;

/// <summary>
/// What the player wants in this frame, from keyboard, gamepad and the buttons on the screen. Everybody reads it, nobody reads the devices.
/// A trigger is a button that went down in this frame; it is not used up by reading.
/// </summary>
[Runs(Phase.Input)]
public sealed partial class AppInput : Singleton<AppInput>
{
    InputButton heldBits, triggerBits;

    /// <summary>The stick is pushed, or the one on the screen.</summary>
    public bool isMoveInput { get; private set; }

    /// <summary>The stick or the direction keys are pushed, also in menus.</summary>
    public bool isUIMoveInput { get; private set; }

    /// <summary>Where the stick was pushed last, in radians.</summary>
    public float inputDirection { get; private set; }

    /// <summary>Every one of these buttons is down.</summary>
    public bool isOn(InputButton mask) => (heldBits & mask) == mask;

    /// <summary>Every one of these buttons went down in this frame.</summary>
    public bool isTrigger(InputButton mask) => (triggerBits & mask) == mask;

    public bool isAttackAOn => isOn(InputButton.AttackA);
    public bool isAttackBOn => isOn(InputButton.AttackB);
    public bool isSkillAOn => isOn(InputButton.ArtsA);
    public bool isSkillBOn => isOn(InputButton.ArtsB);

    public bool isAttackATrigger => isTrigger(InputButton.AttackA);
    public bool isAttackBTrigger => isTrigger(InputButton.AttackB);
    public bool isSkillATrigger => isTrigger(InputButton.ArtsA);
    public bool isSkillBTrigger => isTrigger(InputButton.ArtsB);

    // Triggers, in spite of their names.
    public bool isArtsAOn => isSkillATrigger;
    public bool isArtsBOn => isSkillBTrigger;

    public bool isDodgeTrigger => isTrigger(InputButton.Dodge);
    public bool isPotionTrigger => isTrigger(InputButton.Potion);
    public bool isSpecialTrigger => isTrigger(InputButton.Special);
    public bool isPause => isTrigger(InputButton.Pause);
    public bool isMap => isTrigger(InputButton.Select);
    public bool isSubmit => isTrigger(InputButton.Submit);
    public bool isCancel => isTrigger(InputButton.Cancel) && !World.Interface.TookCancel;

    /// <summary>A finger, or the mouse as it goes down, points so near at a place of the field.</summary>
    public bool isTouched(float radius, Vector3 place)
    {
        if (GameCamera.uiCamera is not { } eye) return false;
        foreach (var finger in World.Devices.Touches)
        {
            if (World.Devices.LastUsed == DeviceKind.Mouse ? !finger.Began : !finger.IsPressed) continue;
            var (origin, direction) = eye.Ray(finger.Position);
            return Vector3.Distance(origin + direction * ((place.Z - origin.Z) / direction.Z), place) <= radius;
        }
        return false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        DefaultBindings.apply(World.Devices.Bindings);
        spentBits = readButtons() & inMenus; // the press that has led into this scene agrees to nothing in it
        if (Instance == this) World.Interface.Keys = interfaceKeys;
    }

    protected override void OnDestroy()
    {
        if (World.Interface.Keys?.Target == this) World.Interface.Keys = null;
        base.OnDestroy();
    }
}
