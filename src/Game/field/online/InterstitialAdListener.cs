/*
 * Hands the base listener its owner, its placement and a label.
 */
namespace app;

/// <summary>Comes between two places.</summary>
public sealed class InterstitialAdListener(AdvertisementManager owner) : AdListener(owner, Placement, "インタースティシャル")
{
    public const string Placement = "Interstitial_Android";
}
