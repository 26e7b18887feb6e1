/*
 * Names the events that AnalysisCenter hands to its services as the one argument of OnCustomEvent.
 * Members are numbered by position from 0, so inserting one shifts the numbers of those after it.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

/// <summary>What can be counted.</summary>
public enum AnalysisType
{
    OpenLoading, OpenMain, CompletedRegistration, LoginSuccess,
    LevelStart, LevelRestart, LevelEnd, LevelTip, EndlessLevelStart, EndlessLevelEnd, LevelSkip, LevelGetReward,
    RewardADLoaded, RewardADPlayStart, RewardADClick, RewardADPlayEnd,
    InterstitialLoaded, InterstitialPlayStart, InterstitialClick, InterstitialPlayEnd,
    BannerLoaded, BannerPlayStart, BannerClick,
    CompletedTutorial, ActionEvent, Exit,

    /// <summary>Its name stands under <see cref="AnalysisConst.ParamCustom"/>.</summary>
    Custom,
}
