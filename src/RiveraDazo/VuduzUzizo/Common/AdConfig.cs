namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>What an advert network knows of the collection. A build for one puts its codes in here.</summary>
public static class AdConfig
{
    const string Reward = "reward-1", Banner = "banner-1", Interstitial = "interstitial-1";

    /// <summary>The network's code for each place that shows adverts.</summary>
    public static readonly Dictionary<string, string> AD_ID_DICT = new()
    {
        [GameDataMgr.AD_Reward01] = Reward, [GameDataMgr.AD_Reward02] = Reward, [GameDataMgr.AD_Reward03] = Reward, [GameDataMgr.AD_Reward04] = Reward,
        [GameDataMgr.AD_Reward05] = Reward, [GameDataMgr.AD_Reward06] = Reward, [GameDataMgr.AD_Reward07] = Reward,
        [GameDataMgr.AD_Banner01] = Banner, [GameDataMgr.AD_Banner02] = Banner, [GameDataMgr.AD_Banner03] = Banner, [GameDataMgr.AD_Banner04] = Banner,
        [GameDataMgr.AD_Banner05] = Banner,
        [GameDataMgr.AD_In01] = Interstitial, [GameDataMgr.AD_In02] = Interstitial, [GameDataMgr.AD_In03] = Interstitial, [GameDataMgr.AD_In04] = Interstitial,
        [GameDataMgr.AD_In05] = Interstitial, [GameDataMgr.AD_In06] = Interstitial, [GameDataMgr.AD_In07] = Interstitial,
    };

    /// <summary>The levels after which one may come.</summary>
    public static readonly int[] AD_INTERSTITIAL = [8, 16, 24, 32, 40, 48, 56, 64, 72, 80, 88];
}
