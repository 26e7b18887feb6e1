namespace DovoriDozezoriEnter;

/// <summary>What a platform offers: adverts, statistics, vibration, sharing.</summary>
public interface IBaseSDK
{
    void LoadAd();
    void ShowAd(AdType adType, string adId);
    void HideAd(AdType adType);
    void DoStatisticsEvent(string id, string name, string value);
    void DoStatisticsLevel(int level, LevelStatus status);
    void DoVibration(int time);
    void DoShare(string msgs);
}
