namespace RuduvOdururoEnter.SDKs;

/// <summary>A platform with adverts and statistics. It answers an advert by <see cref="SDKControl.OnAdCallBack"/>.</summary>
public interface IBaseSDK
{
    void ShowAd(AdType type, string adId);
    void HideAd(AdType type);
    void DoStatistics(string eventName, string args);
    void DoStartLevel(string level);
    void DoFinishLevel(string level);
    void DoFailLevel(string level);
    void DoVibration(int time);
    void DoShare(string msgs);
    void Init();

    /// <returns>Whether it sees to the player's leaving.</returns>
    bool OnExit();
}
