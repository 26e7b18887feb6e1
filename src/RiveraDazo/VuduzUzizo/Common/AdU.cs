using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>Calls for an advert network's own library. The collection asks the advert centre, so that none of them does anything.</summary>
public static class AdU
{
    public static void PlayRewardAd(string code, bool isHorizontal, string userId, bool init) { }
    public static void PlayInterstitialAd(string code, bool init) { }
    public static void OnInterstitialComplete(Error error) { }
    public static void PlayBannerAd(string code, int width, int height, bool init) { }
    public static string GetAdKey(string adId) => null;
}
