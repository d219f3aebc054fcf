/*
 * Builds the world's interface on first use and keeps it.
 */
namespace Engine;

public sealed partial class World
{
    Interface? ui;

    public Interface Interface => ui ??= new Interface(this);
}
