namespace app;

public enum ConfigVolume
{
    BGM, SE, CameraShake, Max,
}
