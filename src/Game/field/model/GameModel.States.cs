namespace app;

/// <summary>What the model is doing.</summary>
public abstract partial class GameModel
{
    public ModelState?[]? states { get; private set; }
    public ModelState? currentState { get; private set; }

    /// <summary>Above 0, no other state can be entered.</summary>
    public int lockedState { get; set; }

    public virtual bool isAttack => currentState?.attribute == StateAttribute.Attack;

    string[] stateNames = [];

    /// <summary>Makes room for every state that the enumeration names. They count from 0.</summary>
    public void createStateList<TEnum>(int count = -1) where TEnum : struct, Enum
    {
        stateNames = Enum.GetNames<TEnum>();
        states = new ModelState[count < 0 ? stateNames.Length : count];
        onStatesNamed();
    }

    /// <summary>The number of a state by its name, or -1.</summary>
    public int findState(string name) => Array.IndexOf(stateNames, name);

    /// <summary>After <see cref="createStateList"/>: the names of the states are known.</summary>
    protected virtual void onStatesNamed() { }

    public ModelState createState(int id, StateAttribute attribute = StateAttribute.None) =>
        (states ?? throw new InvalidOperationException("createStateList comes before the first state."))[id] = new ModelState(this, attribute) { id = id };

    public ModelState createState<TEnum>(TEnum id, StateAttribute attribute = StateAttribute.None) where TEnum : struct, Enum =>
        createState(ConvertUtil.toInt(id), attribute);

    public ModelState createAttack(int id) => createState(id, StateAttribute.Attack);
    public ModelState createAttack<TEnum>(TEnum id) where TEnum : struct, Enum => createAttack(ConvertUtil.toInt(id));

    /// <summary>Leaves the present state and enters another one at once. The present one is entered anew only by force.</summary>
    public void setState(int id, bool force = false)
    {
        if (states == null || isDisposed || lockedState > 0 && id != lockedState) return;
        if (currentState is { } old)
        {
            if (!force && old.id == id) return;
            int before = life;
            if (!old.isFinalized) old.finalize();
            if (life != before || !this.Exists()) return; // leaving the state was the end of this life
        }
        onStateChanging();
        currentState = (uint)id < (uint)states.Length ? states[id] : createExtraState(id);
        if (currentState is { } next)
        {
            (next.id, next.name) = (id, getStateName(id));
            next.start();
            return;
        }
        Log.Error("Model", $"Invalid State[{id}] {getStateName(id)} of {Object.Name}");
        if (states[0] != null) setState(0);
    }

    public void setState<TEnum>(TEnum id, bool force = false) where TEnum : struct, Enum => setState(ConvertUtil.toInt(id), force);

    public bool isState<TEnum>(TEnum id) where TEnum : struct, Enum => getCurrentStateID() == ConvertUtil.toInt(id);
    public ModelState? getState(int id) => states?[id];
    public int getCurrentStateID() => currentState?.id ?? -1;

    /// <summary>In every frame while the present state is finished, twice: with the updates and with the late ones.</summary>
    protected virtual void onStateFinished() { }

    /// <summary>Between two states.</summary>
    protected virtual void onStateChanging() { }

    protected internal virtual void onStateFinalized(ModelState state) { }

    /// <summary>Gives a state for an id beyond the list.</summary>
    protected virtual ModelState? createExtraState(int id) => null;

    string getStateName(int id) => (uint)id < (uint)stateNames.Length ? stateNames[id] : "";

    /// <summary>A new sequence, to be filled and added to a state.</summary>
    public ActionSequence createSequence() => new();

    void updateState()
    {
        currentState?.update();
        if (currentState is { isFinished: true }) onStateFinished();
    }

    void lateUpdateState()
    {
        currentState?.lateUpdate();
        if (currentState is { isFinished: true }) onStateFinished();
    }

    void leaveState()
    {
        if (currentState is { isFinalizing: false } state) state.finalize();
        currentState = null;
    }

    void resetStates()
    {
        if (states == null) return;
        foreach (var state in states) state?.resetFinished();
    }
}
