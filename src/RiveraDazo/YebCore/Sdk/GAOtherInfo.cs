namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;

/// <summary>Names by which apps may describe events of their own.</summary>
public static class GAOtherInfo
{
    public const string AnalysisEventName = "name";
    public const string AnalysisParamCommitType = "AnalysisParamCommitType";
    public const string AnalysisViewLoading = "analysis_view_loading";
    public const string AnalysisViewIndex = "analysis_view_index";
    public const string AnalysisLv = "analysis_lv";
    public const string AnalysisLvBegin = "analysis_lv_begin";
    public const string AnalysisLvEnd = "analysis_lv_end";
    public const string AnalysisLvCancel = "analysis_lv_cancel";
    public const string AnalysisLvTime = "analysis_lv_time";
    public const string AnalysisLvTip = "analysis_lv_tip";
    public const string AnalysisLvSkip = "analysis_lv_skip";
    public const string AnalysisSign = "analysis_sign";
    public const string AnalysisSignDay = "analysis_sign_day";
    public const string AnalysisShop = "analysis_shop";
    public const string AnalysisShopThing = "analysis_shop_thing";
    public const string AnalysisResult = "analysis_result";
    public const string AnalysisResultReward = "analysis_result_reward";
    public const string AnalysisAdReward = "analysis_ad_reward";
    public const string AnalysisAdRewardShow = "analysis_ad_reward_show";
    public const string AnalysisAdInterstitial = "analysis_ad_interstitial";
    public const string AnalysisExit = "analysis_exit";
}
