/*
 * Stands between the game and the default advert service, for reward, interstitial and banner
 * adverts. A play call for the first two holds the caller's callback, describes the advert and
 * then starts it through the service. The service reports back through the CallDid methods, which
 * count the event in AnalysisCenter if asked to, and on CallFinish run the held callbacks. Without
 * a service the center raises CallFinish itself, within the play call. Banners have no held
 * callbacks, so their events are only counted.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Base;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

/// <summary>Adverts. Without a service every advert counts as seen at once, so that the player gets the reward.</summary>
public class ADCenter : BaseCenter<ADCenter>
{
    /// <summary>What a service tells of an advert.</summary>
    public enum ADEvent { LoadedSuccess, LoadedFail, PlayStart, PlayFail, PlayEnd, Click, Reward, CallFinish }
    public enum ADBannerDir { Top, Bottom }
    public enum ECustomEvent { Other }

    /// <summary>What describes an advert to the service.</summary>
    public static class ADConst
    {
        public const string ParamVideoOrientation = "ParamVideoOrientation";
        public const string ParamUserID = "ParamUserID";
        public const string ParamVideoName = "ParamVideoName";

        /// <summary>"true" only prepares the advert.</summary>
        public const string ParamVideoInit = "ParamVideoInit";
        public const string ParamCustomData = "ParamCustomData";
        public const string ParamBannerDir = "ParamBannerDir";
        public const string ParamBannerDestroy = "ParamBannerDestroy";
        public const string NativeParamBannerHeightDP = "NativeParamBannerHeightDP";
    }

    // For services and apps that follow adverts closely.
    public delegate void DidGameRewardAdEvent(ADEvent adEvent, Error error);
    public delegate void DidGameInterstitialAdEvent(ADEvent adEvent, Error error);
    public delegate void DidGameBannerAdEvent(ADEvent adEvent, Error error);

    /// <summary>Waiting for the end of an advert. The next end calls them all, once.</summary>
    Action<Error> m_didGameRewardAdFinished, m_didGameInterstitialAdFinished;

    /// <summary>
    /// Null when no service was added, and also when the default one is not an ADSDK. Both cases
    /// are handled as having no service.
    /// </summary>
    ADSDK service => GetDefault() as ADSDK;

    // Kept: nothing is stored, and services are not entered at the start.
    public override void SetOtherInfo(string key, string value) { }
    public override void OnEnter() { }

    void Describe(string adName, bool onlyLoad)
    {
        SetOtherInfo(ADConst.ParamVideoName, adName);
        SetOtherInfo(ADConst.ParamVideoInit, onlyLoad ? "true" : "false");
    }

    public void PreloadRewardAD(string adName)
    {
        Describe(adName, onlyLoad: true);
        // Loading holds no callback, and without a service nothing happens.
        service?.PlayRewardAD();
    }

    /// <summary>
    /// The fallback applies only when there is no service. It lets a game that checks before
    /// playing go on to PlayRewardAD, which then finishes at once.
    /// </summary>
    public bool IsRewardADLoaded(string adName) => service?.IsRewardADLoaded(adName) ?? true;

    /// <param name="didGameRewardAdFinish">Gets null when the advert was seen to its end.</param>
    public void PlayRewardAD(string adName, bool isHorizontal, string userId, Action<Error> didGameRewardAdFinish)
    {
        // Must come before the advert starts: without a service the finish event is raised further
        // down in this same call, and a callback held later would miss it.
        Hold(ref m_didGameRewardAdFinished, didGameRewardAdFinish);
        SetOtherInfo(ADConst.ParamVideoOrientation, isHorizontal ? "true" : "false");
        SetOtherInfo(ADConst.ParamUserID, userId);
        Describe(adName, onlyLoad: false);
        // The null error tells the caller that the advert was seen. Although isReport is true,
        // nothing is counted, because Count has no case for CallFinish.
        if (service is { } sdk) sdk.PlayRewardAD();
        else CallDidGameRewardADEvent(ADEvent.CallFinish, null, true);
    }

    public void PreloadInterstitialAD(string adName)
    {
        Describe(adName, onlyLoad: true);
        service?.PlayInterstitialAD();
    }

    public bool IsInterstitialADLoaded(string adName) => service?.IsInterstitialADLoaded(adName) ?? true;

    public void PlayInterstitialAD(string adName, Action<Error> didGameInterstitialAdFinish)
    {
        Hold(ref m_didGameInterstitialAdFinished, didGameInterstitialAdFinish);
        Describe(adName, onlyLoad: false);
        // Follows the same path as a reward advert, but with its own held callbacks, so the end of
        // one kind does not release those of the other.
        if (service is { } sdk) sdk.PlayInterstitialAD();
        else CallDidGameInterstitialADEvent(ADEvent.CallFinish, null, true);
    }

    public bool IsBannerADLoaded(string adName) => service?.IsBannerADLoaded(adName) ?? true;

    public void PlayBannerAD(string adName)
    {
        Describe(adName, onlyLoad: false);
        // Without a service no banner appears and no event is raised.
        service?.PlayBannerAD();
    }

    public void RemoveBannerAD(string adName, bool isDestroy)
    {
        SetOtherInfo(ADConst.ParamVideoName, adName);
        SetOtherInfo(ADConst.ParamBannerDestroy, isDestroy.ToString());
        service?.RemoveBannerAD();
    }

    /// <summary>A screen that goes away takes its call-backs with it.</summary>
    public void ClearByTarget(object target)
    {
        // Compares the Target of each callback by reference. A method of the screen has the screen
        // as its Target, but a lambda that captures local variables has a closure object there and
        // stays held.
        m_didGameRewardAdFinished = Without(target, m_didGameRewardAdFinished);
        m_didGameInterstitialAdFinished = Without(target, m_didGameInterstitialAdFinished);
    }

    static Action<Error> Without(object target, Action<Error> held)
    {
        // A null list is enumerated as empty. Removing inside the loop does not disturb it,
        // because delegates are immutable and "-=" makes a new one.
        foreach (Action<Error> callback in Delegate.EnumerateInvocationList(held))
            if (ReferenceEquals(callback.Target, target)) held -= callback;
        return held;
    }

    static void Hold(ref Action<Error> held, Action<Error> callback)
    {
        // Taking the callback out first keeps it from being held twice: with A and B held, holding
        // A again gives B, A. Removing one that is absent, or null, changes nothing.
        held -= callback;
        held += callback;
    }

    /// <summary>Forgets them first: one of them may ask for the next advert.</summary>
    static void Finish(ref Action<Error> held, Error error)
    {
        Action<Error> taken = held;
        // A callback that plays another advert adds itself to the emptied field and waits for that
        // advert's end. Clearing after Invoke would wipe it out. If one callback throws, those
        // after it are not called and are no longer held.
        held = null;
        taken?.Invoke(error);
    }

    /// <summary>For services: what has happened to an advert.</summary>
    /// <param name="isReport">Whether it is counted.</param>
    public void CallDidGameRewardADEvent(ADEvent adEvent, Error error, bool isReport)
    {
        AnalysisCenter counts = AnalysisCenter.Instance;
        if (isReport) Count(adEvent, counts.OnRewardADLoaded, counts.OnRewardADPlayStart, counts.OnRewardADClick, counts.OnRewardADPlayEnd);
        // Only CallFinish releases the callbacks. PlayEnd and Reward do not, so a service has to
        // send CallFinish as well, after failures too.
        if (adEvent == ADEvent.CallFinish) Finish(ref m_didGameRewardAdFinished, error);
    }

    /// <inheritdoc cref="CallDidGameRewardADEvent"/>
    public void CallDidGameInterstitialADEvent(ADEvent adEvent, Error error, bool isReport)
    {
        AnalysisCenter counts = AnalysisCenter.Instance;
        if (isReport) Count(adEvent, counts.OnInterstitialADLoaded, counts.OnInterstitialADPlayStart, counts.OnInterstitialADClick, counts.OnInterstitialADPlayEnd);
        if (adEvent == ADEvent.CallFinish) Finish(ref m_didGameInterstitialAdFinished, error);
    }

    /// <inheritdoc cref="CallDidGameRewardADEvent"/>
    public void CallDidGameBannerADEvent(ADEvent adEvent, Error error, bool isReport)
    {
        AnalysisCenter counts = AnalysisCenter.Instance;
        // Banners pass no counter for PlayEnd, so that event is ignored here.
        if (isReport) Count(adEvent, counts.OnBannerLoaded, counts.OnBannerPlayStart, counts.OnBannerClick, null);
    }

    static void Count(ADEvent adEvent, Action loaded, Action started, Action clicked, Action ended)
    {
        // Picks one of the given counters: a Click on a reward advert, for example, leads to
        // OnRewardADClick. LoadedFail, PlayFail, Reward and CallFinish fall to null and are not
        // counted.
        Action count = adEvent switch
        {
            ADEvent.LoadedSuccess => loaded,
            ADEvent.PlayStart => started,
            ADEvent.Click => clicked,
            ADEvent.PlayEnd => ended,
            _ => null,
        };
        count?.Invoke();
    }

    public void CallDidOtherFinished(ECustomEvent eCustomEvent) { }
}
