/*
 * Translates the framework's events into reports for YebDataGA. OnEnter starts the reporter; after
 * that OnCustomEvent picks a number and the members for an event, Add copies their present values
 * from the AnalysisCenter into the report being written, and Commit sends it. Each commit begins
 * an empty report, so what one event added does not reach the next. Whoever raises an event must
 * therefore have given its values to the centre before.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.YebAnalysis;

/// <summary>Reports the app's events to the framework's own server. An app that wants it adds it to the <see cref="AnalysisCenter"/>.</summary>
public class YebAnalysis : AnalysisSDK
{
    // A member of the report, and what the centre calls it.
    static readonly (string, string)
        openid = (YebGAParam.OpenID, AnalysisConst.ParamOpenID), level = (YebGAParam.Level, AnalysisConst.ParamLevel),
        levelTime = (YebGAParam.LevelDuration, AnalysisConst.ParamLevelTime);

    /// <summary>The app's key at the server.</summary>
    public string appKey;

    /// <summary>
    /// appKey has to be set before this, since Init keeps it for later reports and at once sends
    /// the first one. Init also drops whatever was added to a report earlier.
    /// </summary>
    public override void OnEnter()
    {
        base.OnEnter();
        YebDataGA.Instance.Init(appKey);
    }

    /// <summary>
    /// Reads the values at the time of the call and stores them under the report's names; a member
    /// added twice keeps the later value.
    /// </summary>
    static void Add(params ReadOnlySpan<(string member, string info)> members)
    {
        foreach ((string member, string info) in members) YebDataGA.Instance.AddData(member, AnalysisCenter.Instance.GetOtherInfo(info));
    }

    /// <summary>
    /// Members added beforehand go out too, which LevelRestart relies on.
    /// </summary>
    static void Report(EYebGAType type, params ReadOnlySpan<(string member, string info)> members)
    {
        Add(members);
        YebDataGA.Instance.Commit((int)type);
    }

    /// <summary>
    /// Events without a case here are passed over and leave the report as it was.
    /// </summary>
    public override void OnCustomEvent(AnalysisType analysisType)
    {
        switch (analysisType)
        {
            // The one event here that goes out without openid.
            case AnalysisType.OpenLoading: Report(EYebGAType.OpenLoading); break;
            case AnalysisType.OpenMain: Report(EYebGAType.OpenMain, openid); break;
            case AnalysisType.LoginSuccess: Report(EYebGAType.LoginSuccess, openid, level, (YebGAParam.Gold, AnalysisConst.ParamGold)); break;
            case AnalysisType.LevelStart: Report(EYebGAType.LevelStart, openid, level); break;
            case AnalysisType.LevelRestart:
                // The old try counts as lost.
                Add(openid, level);
                // Written as a constant, while LevelEnd reads the result from the centre.
                YebDataGA.Instance.AddData(YebGAParam.res, AnalysisConst.NO);
                Report(EYebGAType.LevelEnd, levelTime);
                // The commit before emptied the report, so openid and level are added anew.
                Report(EYebGAType.LevelStart, openid, level);
                break;
            case AnalysisType.LevelEnd: Report(EYebGAType.LevelEnd, openid, level, (YebGAParam.res, AnalysisConst.ParamRes), levelTime); break;
            case AnalysisType.LevelTip: Report(EYebGAType.LevelTip, openid, level, levelTime); break;
            case AnalysisType.LevelSkip: Report(EYebGAType.LevelSkip, openid, level, levelTime); break;
            case AnalysisType.LevelGetReward: Report(EYebGAType.LevelGetReward, openid, level, (YebGAParam.IsMultiple, AnalysisConst.ParamIsMultiple)); break;
            case AnalysisType.RewardADLoaded: Report(EYebGAType.RewardADLoaded, openid); break;
            case AnalysisType.RewardADPlayStart: Report(EYebGAType.RewardADPlayStart, openid); break;
            case AnalysisType.RewardADClick: Report(EYebGAType.RewardADClick, openid); break;
            case AnalysisType.RewardADPlayEnd: Report(EYebGAType.RewardADPlayEnd, openid); break;
            case AnalysisType.InterstitialLoaded: Report(EYebGAType.InterstitialADLoaded, openid); break;
            case AnalysisType.InterstitialPlayStart: Report(EYebGAType.InterstitialADPlayStart, openid); break;
            case AnalysisType.InterstitialClick: Report(EYebGAType.InterstitialADClick, openid); break;
            case AnalysisType.InterstitialPlayEnd: Report(EYebGAType.InterstitialADPlayEnd, openid); break;
            case AnalysisType.BannerLoaded: Report(EYebGAType.BannerADLoaded, openid); break;
            case AnalysisType.BannerPlayStart: Report(EYebGAType.BannerADPlayStart, openid); break;
            case AnalysisType.BannerClick: Report(EYebGAType.BannerADClick, openid); break;
            case AnalysisType.ActionEvent:
                Report(EYebGAType.ActionEvent, openid, (YebGAParam.ActionId, AnalysisConst.ActionId),
                    (YebGAParam.Param1, AnalysisConst.Param1), (YebGAParam.Param2, AnalysisConst.Param2), (YebGAParam.Param3, AnalysisConst.Param3));
                break;
            case AnalysisType.Exit: Report(EYebGAType.EXIT, openid); break;
        }
    }
}
