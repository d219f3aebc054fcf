namespace app;

/// <summary>A sound of the model's own, by list and entry: once, or from the start of its state to the end whenever so many frames have passed.</summary>
public sealed class ModelSEAction : RepeatedAction
{
    const float Once = -1;

    readonly int list, index;

    /// <summary>With an interval of 0 it asks in every frame.</summary>
    public ModelSEAction(int list, int index, float interval = Once) => (this.list, this.index, this.interval) = (list, index, interval);

    /// <summary>It is as long as what is seen, and ends with it.</summary>
    public bool stopAtExit { get; init; }

    protected override bool repeats => interval >= 0;

    public override void start()
    {
        base.start();
        if (repeats) (isBackground, timer) = (true, 0);
    }

    protected override void request() => model.requestSE(list, index);

    public override void exit()
    {
        if (stopAtExit) model.stopSE(list, index);
    }
}
