namespace app;

/// <summary>Is chosen by the player, and brings him something.</summary>
public sealed class RewardedAdListener(AdvertisementManager owner) : AdListener(owner, Placement, "リワード")
{
    public const string Placement = "Rewarded_Android";
}
