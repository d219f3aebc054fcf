/// <summary>Writes down its callbacks.</summary>
sealed class Probe(string name, List<string> told) : Component
{
    /// <summary>
    /// Run after the callback has been written down, so whatever an action sets off stands behind
    /// its cause in the list. Tests set them through the setup of a template or on the probe
    /// itself; null does nothing.
    /// </summary>
    public Action? Showing, Updating, LateUpdating, Hiding;

    protected override void OnCreate() => told.Add(name + " create");
    protected override void OnShow() { told.Add(name + " show"); Showing?.Invoke(); }
    protected override void OnStart() => told.Add(name + " start");
    protected override void OnUpdate() { told.Add(name + " update"); Updating?.Invoke(); }
    protected override void OnLateUpdate() { told.Add(name + " late"); LateUpdating?.Invoke(); }
    protected override void OnHide() { told.Add(name + " hide"); Hiding?.Invoke(); }
    protected override void OnDestroy() => told.Add(name + " destroy");
}
