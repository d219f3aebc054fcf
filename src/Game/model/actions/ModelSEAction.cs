namespace app;

/// <summary>A sound of the model's own: once, or every so many frames while the state lasts.</summary>
public sealed class ModelSEAction : RepeatedAction
{
    readonly int list, index;

    public ModelSEAction(int list, int index, float interval = -1)
    {
        (this.list, this.index, this.interval) = (list, index, interval);
        isBackground = interval >= 0;
    }

    public override void start()
    {
        base.start();
        timer = 0;
    }

    protected override void request() => model.requestSE(list, index);
}
