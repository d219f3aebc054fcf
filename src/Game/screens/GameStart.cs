using app.gui;

namespace app;

/// <summary>Puts the game together: the one manager of it all, the scenes that he leads to, and what is shown in place of an advert.</summary>
public static class GameStart
{
    /// <summary>For a game whose records lie in a folder. The first scene comes by itself.</summary>
    /// <param name="prepare">Comes before the records are read.</param>
    public static SystemManager begin(World world, string folder, Action<SystemManager>? prepare = null)
    {
        var system = SystemManager.Init(world, folder, new Scenes(), prepare);
        if (world.Services.Adverts is LocalAdverts local) local.Break = GUIScreen.add<GUIBreak>(system.Object).show;
        return system;
    }
}
