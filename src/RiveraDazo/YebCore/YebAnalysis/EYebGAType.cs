/*
 * Gives each event the number that YebAnalysis passes to YebDataGA, which writes it as text into
 * the report's type. The number is sent, not the name, so members may be renamed but not
 * renumbered.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.YebAnalysis;

/// <summary>Events as the report server numbers them.</summary>
public enum EYebGAType
{
    Init = 100, OpenLoading = 101, OpenMain = 102, LoginSuccess = 103,
    LevelStart = 200, LevelEnd = 201, LevelTip = 202, EndlessLevelStart = 203, EndlessLevelEnd = 204, LevelSkip = 205, LevelGetReward = 206,
    OnlineTime = 300,
    RewardADLoaded = 500, RewardADPlayStart = 501, RewardADClick = 502, RewardADPlayEnd = 503,
    InterstitialADLoaded = 510, InterstitialADPlayStart = 511, InterstitialADClick = 512, InterstitialADPlayEnd = 513,
    BannerADLoaded = 520, BannerADPlayStart = 521, BannerADClick = 522,
    ActionEvent = 600,
    EXIT = 9000,
}
