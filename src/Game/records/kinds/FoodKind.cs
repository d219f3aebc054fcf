namespace app;

public enum FoodKind
{
    None = -1, HPSeedS, HPSeedM, MPSeed, Nectal, Defence, HealSeed, Meat, MaxFood,
}
