namespace app;

public enum ItemRarity
{
    Common, Uncommon, Rare, Legendary, Max,
}
