namespace app.manager;

/// <summary>Draws what is never seen in play, where there is none. Whoever hunts a bug fulfils it.</summary>
public interface IDebugView
{
    static IDebugView? Instance { get; set; }

    /// <summary>Each stays for so many seconds; 0 is one picture.</summary>
    void drawLine(Vector3 from, Vector3 to, float time, Vector4 color);
    void drawSphere(Vector3 place, float radius, float time, Vector4 color);
    void drawCapsule2D(in Capsule2D shape, Vector4 color, float time);
}
