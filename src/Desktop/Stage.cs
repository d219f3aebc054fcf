using GL = Silk.NET.OpenGL.GL;
using static Silk.NET.OpenGL.GLEnum;

namespace Desktop;

/// <summary>Draws one picture of a world: the light map, the floor, everything else, all laid together by the filter, and the interface on top.</summary>
sealed class Stage
{
    readonly GL gl;
    readonly LightMap light;
    readonly Target picture;
    readonly Filter filter;
    readonly Batcher batcher;

    public Stage(GL gl)
    {
        this.gl = gl;
        (light, picture, filter, batcher) = (new(gl), new(gl), new(gl), new(gl));
    }

    /// <summary>Has all shaders ready before anybody plays.</summary>
    public void WarmUp(Screen screen)
    {
        picture.Use(screen.Width, screen.Height);
        BlendScene();
        batcher.WarmUp();
        gl.BindFramebuffer(Framebuffer, 0);
        BlendOverlays();
        batcher.WarmUp();
    }

    /// <summary>Draws into the window, or into a target.</summary>
    public void Draw(World world, Target? target = null)
    {
        var (width, height) = (world.Screen.Width, world.Screen.Height);
        batcher.Batch.Begin();
        if (world.Camera is { } camera) DrawScene(world, camera);

        if (target != null) target.Use(width, height);
        else
        {
            gl.BindFramebuffer(Framebuffer, 0);
            Shader.SetView(gl, width, height);
        }
        if (world.Camera != null) filter.Draw(picture, light, picture.Size == (width, height));
        else
        {
            gl.ClearColor(0, 0, 0, 1);
            gl.Clear((uint)ColorBufferBit);
        }
        world.DrawOverlays(batcher.Batch);
        BlendOverlays();
        batcher.Flush(Matrix4x4.CreateOrthographicOffCenter(0, width, height, 0, -1, 1), height);
    }

    void DrawScene(World world, Camera camera)
    {
        var screen = world.Screen;
        int width = screen.PictureWidth > 0 ? Math.Min(screen.PictureWidth, screen.Width) : screen.Width;
        int height = Math.Max(1, screen.Height * width / screen.Width);
        var (view, batch) = (camera.View, batcher.Batch);
        BlendScene();

        world.Lighting.Draw(batch, view, world.Time);
        light.Use(width, height, world.Lighting.Ambient);
        batcher.Flush(view.Matrix, height);
        light.Enlarge(width, height);

        picture.Use(width, height);
        picture.Clear(camera.Background.AsVector3());
        world.Renderers.DrawSolid(batch, view);
        batcher.Flush(view.Matrix, height, covers: true);
        world.Renderers.Draw(batch, view);
        batcher.Flush(view.Matrix, height);
    }

    /// <summary>Premultiplied alpha; how much covers comes as a second colour.</summary>
    void BlendScene() => gl.BlendFunc(One, OneMinusSrc1Alpha);

    /// <summary>The window stays opaque.</summary>
    void BlendOverlays() => gl.BlendFuncSeparate(One, OneMinusSrc1Alpha, Zero, One);
}
