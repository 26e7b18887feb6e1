using System.Reflection;
using ZAZIzeves.Scripts.Assets;

namespace ZAZIzeves.Scripts.Popups;

/// <summary>
/// Shows windows below its object, darkens the game behind them, cuts a bright hole into that, and hears the back key. Its first
/// child is the darkness; it counts its windows by the others.
/// </summary>
public class PopupManager : Component
{
    const float Darkness = 0.9f, FadeTime = 1;

    public static PopupManager Instance;

    public Popup win, lose, coins_shop, exit, info, leadboard_menu, life_shop, outOfMoves, play1, play2, boostShop, rewardPopup, mainMenu, preComplete, bonusSpin, dailyReward;
    public Popup[] tutorial = [];
    public bool noFade;
    public Image fader;
    public Rectangle unmask;

    /// <summary>The one that was shown last, by its name.</summary>
    public string lastPopup = "";
    public DebugSettings debugSettings;

    public override void Awake() => Instance = this;

    public override void OnEnable() => Popup.OnShowPopup += Remember;
    public override void OnDisable()
    {
        Popup.OnShowPopup -= Remember;
        ServerTime.OnDateReceived -= ShowDailyReward;
    }

    void Remember(string popupName) => lastPopup = popupName;

    public override void Start()
    {
        debugSettings = ResourceAssets.Instance.debugSettings;
        ShowDailyReward();
    }

    public override void Update()
    {
        CheckMainMenu();
        if (!Input.GetKeyUp(debugSettings.Back)) return;
        if (transform.Find(lastPopup).Exists(out Transform last)) last.GetComponent<Popup>().BackButton();
        else if (LevelManager.Instance != null && LevelManager.Instance.GameState == GameState.Playing) exit.Show();
    }

    void ShowDailyReward()
    {
        ServerTime.OnDateReceived -= ShowDailyReward;
        if (!GameManager.isMenu) return;
        // Until the clock knows better, the device's time counts.
        if (ServerTime.THIS == null || !ServerTime.THIS.dateReceived) ServerTime.OnDateReceived += ShowDailyReward;
        string rewarded = Preferences.GetText("DateReward");
        if (ServerTime.IsNever(rewarded) || (ServerTime.now - Dates.Read(rewarded, default)).TotalDays >= 1) dailyReward.Show(false, CheckMainMenu);
        else mainMenu.Show();
    }

    /// <summary>The menu is there whenever nothing else is.</summary>
    void CheckMainMenu()
    {
        if (!GameManager.isMenu) return;
        if (transform.childCount < 2 && !mainMenu.IsActive()) mainMenu.Show();
        else if (IsAnyPopupOpen() && mainMenu.IsActive()) mainMenu.GetObject().Hide();
    }

    public bool IsAnyPopupOpen() => transform.childCount > 2;

    public Popup Show(string menuName) => GetAttribute<Popup>(menuName).Show(false, null);

    /// <summary>The value of a field by its name.</summary>
    public T GetAttribute<T>(string name) => (T)(GetType().GetField(name, BindingFlags.Public | BindingFlags.Instance)
        ?? throw new ArgumentException("There is no popup '" + name + "'")).GetValue(this);

    public void FadeIn()
    {
        if (noFade) return;
        fader.gameObject.SetActive(true);
        fader.TweenAlpha(Darkness, FadeTime);
    }

    public void FadeOut(string popupName, Action callback)
    {
        if (!noFade) fader.TweenAlpha(0, FadeTime).OnEnd(() => callback?.Invoke());
    }

    public void HideMask() => unmask.gameObject.SetActive(false);

    public void SetUnMask(Rect rect)
    {
        unmask.gameObject.SetActive(true);
        (unmask.anchoredPosition, unmask.sizeDelta) = (rect.min, rect.size);
    }
}
