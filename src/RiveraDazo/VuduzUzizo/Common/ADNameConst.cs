namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>The kinds of adverts, as services know them.</summary>
public static class ADNameConst
{
    public const string RewardAd = "reward", InterstitialAd = "interstitial", Banner = "banner";
}
