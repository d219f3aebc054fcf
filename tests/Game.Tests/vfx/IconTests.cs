/// <summary>
/// Follows one Icon through the life of its target: it takes its picture and place from the thing,
/// fades when told to hide, and ends with it.
/// </summary>
public class IconTests
{
    sealed class Chest : InteractableBase
    {
        public InteractLockType why;
        public bool isEmpty;
        public override InteractLockType lockType => why;
        public override bool isActive => !isEmpty;
        public override void onInteract() { }
    }

    [Fact]
    public void An_icon_says_what_its_thing_is_good_for_and_goes_with_it()
    {
        var scene = new PlayScene();
        var chest = scene.add(new Chest { iconType = IconKind.Talk }, new(10, 20, 0));
        // Each picture bears the name of its kind at the index of that kind, so the name shown
        // tells which entry was chosen.
        var sprites = Enum.GetValues<IconKind>().Select(kind => Sprite.Missing with { Name = kind.ToString() }).ToArray();
        var icon = scene.add(new Icon { Renderer = new SpriteRenderer(), IconData = sprites, target = chest, offset = new(0, 32, 0) });
        scene.steps();
        Assert.Equal(("Talk", new(10, 52, 0)), (icon.Renderer.Sprite!.Name, icon.Object.Position));

        chest.why = InteractLockType.PotionFull;
        // A lock changes the picture even while the icon is hidden; eleven frames are enough to
        // fade it out.
        chest.hideIcon = true;
        scene.steps(11);
        Assert.Equal(("PotionNG", 0), (icon.Renderer.Sprite.Name, icon.Renderer.Alpha));
        icon.initialize();
        scene.steps(11);
        Assert.Equal(0, icon.Renderer.Alpha); // hidden anew in its next life

        chest.isEmpty = true;
        scene.steps();
        Assert.False(icon.Renderer.Enabled);
        chest.Object.Destroy();
        scene.steps();
        Assert.False(icon.Exists());
    }
}
