/*
 * Forwards the calls of IBaseSDK as static calls by name, with levels, states and advert kinds
 * turned into text. Vibration goes to sdkDevice, the rest to sdkControl, and a call whose class is
 * null is skipped.
 */
namespace DovoriDozezoriEnter;

/// <summary>Asks classes of the phone. Without them nothing happens.</summary>
public class AndroidSDK : IBaseSDK
{
    public PhoneClass sdkControl, sdkDevice;

    public void LoadAd() => sdkControl?.CallStatic("LoadAd");
    public void DoStatisticsEvent(string id, string name, string value) => sdkControl?.CallStatic("doStatisticsEvent", id, name, value);
    public void DoStatisticsLevel(int level, LevelStatus status) => sdkControl?.CallStatic("doStatisticsLevel", level.ToString(), status.ToString());
    public void HideAd(AdType adType) => sdkControl?.CallStatic("hideAd", adType.ToString());
    /// <summary>
    /// The method is called as one that returns a bool, but the answer is dropped.
    /// </summary>
    public void ShowAd(AdType adType, string adId) => sdkControl?.CallStatic<bool>("showAd", adType.ToString(), adId);
    public void DoVibration(int time) => sdkDevice?.CallStatic("getVibrations", time, true);
    public void DoShare(string msgs) => sdkControl?.CallStatic("doShare", msgs);
}
