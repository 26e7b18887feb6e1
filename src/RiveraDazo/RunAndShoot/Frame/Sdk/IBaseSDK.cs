/*
 * Sets what a platform must offer, so that SDKControl can call it without knowing which one it is.
 */
namespace RunAndShootEnter.SDKs;

/// <summary>A platform's adverts, payments and counters.</summary>
public interface IBaseSDK
{
    void ShowAd(AdType adType, string adId);
    void HideAd(AdType adType);
    /// <summary>
    /// The key comes before the event here, but after it in SDKControl.DoStatistics; all are
    /// strings, so the compiler won't notice a swap.
    /// </summary>
    void DoStatistics(string id, string key, string eventName);
    void DoVibration(int time);
    void DoShare(string msgs);
    void DoPay(string payId);
    void DoStartLevel(string level);
    void DoFinishLevel(string level);
    void DoFailLevel(string level);
    void Comment();
}
