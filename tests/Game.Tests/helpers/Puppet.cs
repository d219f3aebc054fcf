/// <summary>A model that does what its test tells it to.</summary>
sealed class Puppet : GameModel
{
    public enum State { A, B, C, D }

    public readonly List<string> told = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<State>();
    }

    protected override void onStateFinished() => told.Add("finish");

    /// <summary>What was told since the last call.</summary>
    public string takeNotes()
    {
        string all = string.Join(", ", told);
        told.Clear();
        return all;
    }

    /// <summary>Writes down when a state begins, runs and ends.</summary>
    public ModelState create(State id) => createState(id)
        .addEnterEvent(() => told.Add($"{id} enter"))
        .addUpdateEvent(() => told.Add($"{id} event"))
        .addFinishedEvent(() => told.Add($"{id} finished"))
        .addExitEvent(() => told.Add($"{id} exit"))
        .addAction(new Note(told, id.ToString()));

    sealed class Note(List<string> told, string name) : ModelAction
    {
        public override void start()
        {
            isBackground = true;
            base.start();
        }

        public override void update() => told.Add($"{name} update");
        public override void lateUpdate() => told.Add($"{name} late");
    }
}
