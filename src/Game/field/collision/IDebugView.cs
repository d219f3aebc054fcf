namespace app.manager;

/// <summary>Draws shapes and ways that are never seen in play. Only written runs set an instance; in play there is none.</summary>
public interface IDebugView
{
    static IDebugView? Instance { get; set; }

    /// <summary>Each stays for so many seconds; 0 is one picture.</summary>
    void drawLine(Vector3 from, Vector3 to, float time, Vector4 color);
    void drawSphere(Vector3 place, float radius, float time, Vector4 color);
    void drawCapsule2D(in Capsule2D shape, Vector4 color, float time);
}
