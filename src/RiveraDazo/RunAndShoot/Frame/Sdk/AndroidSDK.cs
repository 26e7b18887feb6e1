/*
 * Passes adverts and level counters on to static methods of a class on the phone, which are found
 * by their names as text. Without such a class each of these calls does nothing.
 */
namespace RunAndShootEnter.SDKs;

/// <summary>Asks the phone for them.</summary>
public class AndroidSDK : IBaseSDK
{
    readonly PhoneClass sdkControl;

    public AndroidSDK(PhoneClass sdkControl) => this.sdkControl = sdkControl;

    /// <summary>
    /// The kind travels as its name, such as "VIDEO", not as its number.
    /// </summary>
    public void ShowAd(AdType adType, string adId) => sdkControl?.CallStatic("showAd", adType.ToString(), adId);
    public void HideAd(AdType adType) => sdkControl?.CallStatic("hideAd", adType.ToString());
    /// <summary>
    /// The phone's method takes the event before the key, the other way round than here.
    /// </summary>
    public void DoStatistics(string id, string key, string eventName) => sdkControl?.CallStatic("doStatistics", id, eventName, key);
    public void DoStartLevel(string level) => sdkControl?.CallStatic("uMStartLevel", level);
    public void DoFinishLevel(string level) => sdkControl?.CallStatic("uMFinishLevel", level);
    public void DoFailLevel(string level) => sdkControl?.CallStatic("uMFailLevel", level);
    public void DoVibration(int time) { }
    public void DoPay(string payId) { }
    public void Comment() { }
    /// <summary>
    /// Unlike the empty methods above, this one throws when it is called.
    /// </summary>
    public void DoShare(string msgs) => throw new NotImplementedException();
}
