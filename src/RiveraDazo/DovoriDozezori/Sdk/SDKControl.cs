namespace DovoriDozezoriEnter;

/// <summary>Passes adverts, statistics and vibration on to a platform, if one is bound, and hands its answers back.</summary>
public class SDKControl : Component
{
    const int FramesInSecond = 60;

    public static SDKControl sInstance;

    public IBaseSDK baseSDK;
    public Action<bool> adCallBack;
    public SDKSetting sdkSetting;

    /// <summary>The game stands still while a film plays.</summary>
    public bool videoAdPlayingBool;
    public int mType;

    /// <summary>Seconds between two adverts that come by themselves, and how far they are counted: frames, then seconds.</summary>
    public int showInieTime = 60, showInieTime2, showInieTime3;
    public bool showInieTimeBool, showInieBool;

    /// <summary>Asking for adverts ahead: every so many seconds, so many times.</summary>
    public bool loadAdBool;
    public int loadTime1 = 20, loadTime2, loadTime3, loadNum1 = 3, loadNum2;
    public string str = "";

    public static SDKControl Instance
    {
        get
        {
            if (sInstance != null) return sInstance;
            var made = new GameObject("SDKControl");
            Persist(made);
            return sInstance = made.AddComponent<SDKControl>();
        }
    }

    public override void Awake()
    {
        videoAdPlayingBool = false;
        if (sInstance == null) sInstance = this;
        baseSDK = null;
        Count("6", "event_6", ("event_6", "1"));
    }

    /// <summary>Tells the statistics of something, with what belongs to it.</summary>
    public void Count(string id, string name, params (string key, object value)[] about) =>
        DoStatisticsEvent(id, name, "{" + string.Join(",", about.Select(a => $"\"{a.key}\":\"{a.value}\"")) + "}");

    /// <summary>Offers something for a film, and tells whether it was seen.</summary>
    public void ShowFilm(string adUnit, Action<bool> then) => ShowAd(AdType.VIDEO, seen =>
    {
        then(seen);
        Count("5", "adWatch", ("adUnit", adUnit), ("adComplete", seen ? "complete" : "incomplete"));
    });

    public void DoStatisticsEvent(string id, string name, string value) => baseSDK?.DoStatisticsEvent(id, name, value);
    public void HideAd(AdType adType) => baseSDK?.HideAd(adType);
    public void DoVibration(int time) => baseSDK?.DoVibration(time);
    public void DoShare(string msgs) => baseSDK?.DoShare(msgs);

    public void ShowAd(AdType type, Action<bool> callBack)
    {
        loadNum2 = 0;
        mType = (int)type;
        adCallBack = callBack;
        showInieBool = false;
        loadAdBool = true;
        if (type == AdType.INTERSTITIAL)
        {
            Count("6", "event_1", ("event_1", "1"));
            Count("5", "Interstitial", ("Interstitial", "loadInterstitial"));
        }
        else if (type == AdType.VIDEO)
        {
            Count("6", "event_3", ("event_3", "1"));
            Count("5", "Video", ("Video", "loadVideo"));
        }
        if (baseSDK is not null) OnAdCallBack("true");
    }

    /// <summary>The platform calls it by its name, as all below that take a text.</summary>
    public void OnAdCallBack(string isSuccess)
    {
        bool seen = string.Equals(isSuccess, "true", StringComparison.OrdinalIgnoreCase);
        videoAdPlayingBool = false;
        if (seen)
        {
            Count("6", "event_4", ("event_4", "1"));
            if (mType == (int)AdType.INTERSTITIAL) Count("5", "Interstitial", ("Interstitial", "showInterstitial"));
            if (mType == (int)AdType.VIDEO) Count("5", "Video", ("Video", "showVideo"));
        }
        Action<bool> waiting = adCallBack;
        adCallBack = null;
        waiting?.Invoke(seen);
        ShowInieTimeInit();
    }

    public void VideoAdPlaying() => videoAdPlayingBool = true;

    public void ShowInieTimeNum(string time)
    {
        if (int.TryParse(time, out int seconds)) showInieTime = seconds;
        Log.Info("时间..." + time);
    }

    public void HasNotchAt(string str) { }

    public void LoadAd() => (loadAdBool, loadNum2) = (true, 0);

    public override void Update()
    {
        if (!loadAdBool || ++loadTime2 < FramesInSecond) return;
        loadTime2 = 0;
        if (++loadTime3 < loadTime1) return;
        loadTime3 = 0;
        loadNum2++;
        baseSDK?.LoadAd();
        if (loadNum2 >= loadNum1) (loadNum2, loadAdBool) = (0, false);
    }

    /// <summary>Kept: the level given is not the one that is told.</summary>
    public void DoStatisticsLevel(int level, LevelStatus status)
    {
        AppData data = AppData.instance;
        baseSDK?.DoStatisticsLevel(data.teachingBool ? data.lv_Id + 3 : data.teaching, status);
    }

    public void ShowInieTime()
    {
        if (showInieTimeBool || ++showInieTime2 < FramesInSecond) return;
        showInieTime2 = 0;
        if (++showInieTime3 < showInieTime) return;
        showInieTime3 = 0;
        showInieTimeBool = showInieBool = true;
    }

    public void ShowInieTimeInit() => (showInieTimeBool, showInieBool, showInieTime2, showInieTime3) = (false, false, 0, 0);

    public void OnNoAdTip()
    {
        str = AppData.instance.languageType == LanguageType.Chinese ? "广告还没准备好!" : "No Ad!";
        UIManager.instance.ShowDlg<TipDlg>(new Dictionary<string, object> { ["_text"] = str });
    }
}
