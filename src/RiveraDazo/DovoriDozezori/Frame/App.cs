namespace DovoriDozezoriEnter;

/// <summary>Knows the screen and the client, keeps the record when the player looks elsewhere, and counts how long he was away.</summary>
public class App : MonoSingleton<App>
{
    /// <summary>Width to height: below the first a screen is long, below the second very long.</summary>
    const float Long = 0.562f, VeryLong = 0.47f;

    public bool longScreen = true;
    public float _width, _height, d;
    public bool longLongScreen;
    [Stored] Transform background;
    public DateTime nowTime, oldTime;
    public TimeSpan timeSpan;
    public Action closeCb, resetCb;

    public override void Awake()
    {
        base.Awake();
        AppData.instance.languageType = Application.systemLanguage is Language.Chinese or Language.ChineseSimplified or Language.ChineseTraditional ? LanguageType.Chinese : LanguageType.English;
    }

    public override void Start()
    {
        (_width, _height) = (Screen.width, Screen.height);
        d = _width / _height;
        longLongScreen = d < VeryLong;
        if (d < Long) return;
        longScreen = false;
        if (background != null) background.localPosition = new Vector3(0, 75, 0);
    }

    public void OnClose() => closeCb?.Invoke();

    /// <summary>Only begins anew: after "Close" the client would show its wall of games over the new run.</summary>
    public void OnReset() => resetCb?.Invoke();

    static string Now() => Clock.localNow.ToString();

    public override void OnApplicationFocus(bool focused)
    {
        if (focused) return;
        AppData.instance.SaveData();
        AppData.instance.beginSwitchTime = Now();
    }

    public override void OnApplicationQuit()
    {
        AppData.instance.beginSwitchTime = Now();
        AppData.instance.SaveData();
    }

    public void CheckTime()
    {
        AppData data = AppData.instance;
        if (data.beginSwitchTime == "") data.beginSwitchTime = Now();
        nowTime = Clock.localNow;
        // What cannot be read counts as no time away.
        if (!DateTime.TryParse(data.beginSwitchTime, out oldTime)) oldTime = nowTime;
        timeSpan = nowTime - oldTime;
        long seconds = timeSpan.Days * 86400L + timeSpan.Hours * 3600 + timeSpan.Minutes * 60 + timeSpan.Seconds;
        data.switchTime = (ulong)Math.Max(0, (long)data.switchTime + seconds);
        var dialog = UIManager.instance.GetDlg<OffLineDlg>(DlgId.OffLineDlg, false);
        if (data.switchTime >= DatasInfo.instance.offLineTimeReward && (dialog == null || !dialog.gameObject.activeInHierarchy)) ShowOffLineDlg();
    }

    public void ShowOffLineDlg()
    {
        if (RunDlg.instance != null && RunDlg.instance.gameObject.activeInHierarchy) return;
        AppData.instance.switchTime = 0;
        UIManager.instance.ShowDlg<OffLineDlg>(null);
    }
}
