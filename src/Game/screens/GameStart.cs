using app.gui;

namespace app;

/// <summary>Puts the game together: the one manager of it all, the scenes that he leads to, and what is shown in place of an advert.</summary>
public static class GameStart
{
    /// <summary>For a game whose records lie in a folder. The first scene comes by itself.</summary>
    public static SystemManager begin(World world, string folder)
    {
        var system = SystemManager.Init(world, folder, new Scenes());
        if (world.Services.Adverts is LocalAdverts local) local.Break = GUIScreen.add<GUIBreak>(system.Object).show;
        return system;
    }
}
