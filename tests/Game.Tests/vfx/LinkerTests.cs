/// <summary>
/// Checks two helpers that tie effects to something else: EmitLinker sets a sprite's alpha by a
/// condition, and EffectGenerator lives as long as its particles.
/// </summary>
public class LinkerTests
{
    [Fact]
    public void A_light_goes_out_at_once_and_comes_back_over_a_hundred_frames()
    {
        bool isOn = false;
        var eye = new SpriteRenderer { Color = new(1, 1, 1, 0.5f) };
        var linker = new EmitLinker { Sprite = eye };
        linker.bind(() => isOn);
        Assert.Equal(0, eye.Alpha);
        isOn = true;
        // Fifty of a hundred frames give half of the sprite's own alpha of 0.5, which is 0.25.
        for (int i = 0; i < 50; i++) linker.update(1);
        Assert.Equal(0.25f, eye.Alpha, 1e-4f);
        for (int i = 0; i < 51; i++) linker.update(1);
        Assert.Equal(0.5f, eye.Alpha, 1e-4f);
    }

    [Fact]
    public void A_group_of_effects_freezes_with_its_channel_and_ends_with_its_last_particle()
    {
        var scene = new PlayScene();
        var spray = new ParticleSystem { Settings = new() { Duration = 5, Life = 10, Rate = 1 } };
        var group = scene.add(new EffectGenerator());
        new SceneObject("spray", group.Object).Add(spray);
        scene.steps(3);
        // The spray needs about 15 frames, 5 to emit and 10 to live, so it outlasts these hundred
        // only because its channel stands still.
        DeltaTimeController.setDeltaTime(DeltaChannel.Game, 0, 100);
        scene.steps(100);
        Assert.True(group.Exists() && spray.IsAlive);
        scene.steps(20);
        Assert.False(group.Exists());
    }
}
