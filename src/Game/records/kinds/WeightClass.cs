namespace app;

public enum WeightClass
{
    Bare, Normal, Heavy, Light, Max,
}
