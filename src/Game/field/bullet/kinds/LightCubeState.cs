namespace app;

public enum LightCubeState { Loop, Erase }
