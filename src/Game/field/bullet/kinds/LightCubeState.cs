/*
 * Loop or Erase; being zero, Loop is the default without any assignment.
 */
namespace app.bullet;

public enum LightCubeState { Loop, Erase }
