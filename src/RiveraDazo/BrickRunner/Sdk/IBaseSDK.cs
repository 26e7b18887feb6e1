/*
 * Only a contract, without code: adverts, counted events, levels, windows, rewards and
 * withdrawals. Yes-or-no questions return a bool; the other calls return nothing, even those named
 * Get, so a caller can't take an amount or a list from them directly. Levels can be told by text
 * through three calls, or by number with a LevelStatus.
 */
namespace BrickRunnerEnter.SDKs;

/// <summary>What a platform with adverts, statistics and red packets would offer. None is bound to this game.</summary>
public interface IBaseSDK
{
    void ShowAd(string request);
    void ShowBanner(bool isShown);
    void DoEvent(string name);
    void DoEvent(string name, string args);
    void DoUMEvent(string name);
    void DoUMEvent(string name, string args);
    void StartLevel(string level);
    void FinishLevel(string level);
    void FailLevel(string level);
    void DoStartLocalPage(string page);
    void OnGameWindowShow(string window);
    void OnGameWindowClose(string window);
    void OnGameWindowClose(string window, string args);
    void GetBeansAmount();
    void GetRedPacketRewardConfig();
    void GetRedPacketReward(string id);
    void OnRedPacketClosed();
    void OnRedPacketOpen();
    void GetAirFloatRewardCD();
    void GetAirdropRewardCD();
    void GetCDRewardCD();
    void GetWoodReward();
    bool IsBonusShow();
    void GetBonusAmount();
    void ReportLevel(int level, LevelStatus status);
    void GetNewWithdrawConfig();
    bool IsWithdrawRedotShow();
    void Withdraw(string id);
    void GetWithdrawRecord();
    bool IsWXBind();
    void WxBind();
}
