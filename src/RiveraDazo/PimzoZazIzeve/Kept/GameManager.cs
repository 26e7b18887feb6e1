/*
 * Keeps the player's state across levels and passes map events on to popups. Awake makes the first
 * instance the shared one and loads the exit date and life timer from the preferences; pausing or
 * quitting writes them back. LifeTimer works on the same two values and keys, so a change to
 * either must fit both classes. Lives and coins are read from their counters, or from the
 * preferences where no counter is set.
 */
using ZAZIzeves.MapScripts;
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Boosts;
using ZAZIzeves.Scripts.GameGUI;
using ZAZIzeves.Scripts.Popups;
using ZAZIzeves.Scripts.Scriptables;

namespace ZAZIzeves.Scripts;

/// <summary>What the player owns from level to level: lives, coins, chosen boosts, the way on the map.</summary>
public class GameManager : Component
{
    public const string DateKey = "DateOfExit", RestKey = "RestLifeTimer";

    public static GameManager Instance;

    public GUICounter coins, lives;

    /// <summary>Chosen before the level, and for the next tap.</summary>
    public List<BoostType> boostTypes = new(), boostTypesGame = new();
    /// <summary>
    /// LifeTimer measures the time away from this date.
    /// </summary>
    public static string DateOfExit = "";

    /// <summary>Seconds until the next life.</summary>
    public float RestLifeTimer;

    /// <summary>The level to load after a restart; 0 for none.</summary>
    public int restartedLevel;
    public bool win, openNextLevel;
    public int totalLevels;
    public readonly PlayerPrefsMapProgressManager _mapProgressManager = new();
    public GameSettings gameSettings;

    /// <summary>The game's own menu, which has no board. The client's scene is called the same.</summary>
    public static bool isMenu => Scenes.active.name == "main" && LevelManager.Instance == null;

    public override void Awake()
    {
        // A second instance destroys itself and returns before it can touch the shared state.
        if (Instance != null && Instance != this)
        {
            Destroy(gameObject);
            return;
        }
        Instance = this;
        // SessionCounter adds one at each opening, so the first session reads 0 or 1 here,
        // whichever Awake runs first. From the second on the boosts are left alone, as giving them
        // overwrites the counts.
        if (Preferences.GetInt(SessionCounter.Key) < 2 && Scenes.active.name == "main") GiveFirstBoosts();
        DateOfExit = Preferences.GetText(DateKey);
        RestLifeTimer = Preferences.GetFloat(RestKey);
        // Without a stored date the time away starts now; otherwise it would reach back to the
        // earliest date and fill all lives.
        if (ServerTime.IsNever(DateOfExit)) DateOfExit = ServerTime.now.Written();
    }

    static void GiveFirstBoosts()
    {
        foreach (BoostParameters boost in ResourceAssets.Instance.boostSettings.boosts) Preferences.SetInt(boost.boostType.ToString(), boost.startCount);
        Preferences.SetInt("NotFirstTime", 1);
        Preferences.Save();
    }

    public override void Start()
    {
        // A number set beforehand is kept; 0 means to count the levels in the assets.
        if (totalLevels == 0) totalLevels = ResourceAssets.Instance.levels.Count;
        if (isMenu)
        {
            Preferences.SetInt("OpenLevelTest", 0);
            Preferences.Save();
        }
        gameSettings = ResourceAssets.Instance.gameSettings;
    }

    public override void OnEnable()
    {
        Levels.LevelSelected += OnLevelClicked;
        Levels.LevelReached += OnLevelReached;
    }

    public override void OnDisable()
    {
        // Must mirror OnEnable, or a disabled manager would still answer the map, and one enabled
        // twice would answer twice.
        Levels.LevelSelected -= OnLevelClicked;
        Levels.LevelReached -= OnLevelReached;
    }

    public bool CheckLife()
    {
        if (GetLife() > 0) return true;
        PopupManager.Instance.life_shop.Show();
        return false;
    }

    /// <summary>
    /// Takes the lives if there are enough. With too few it returns false either way; checkLife
    /// merely decides whether the shop opens.
    /// </summary>
    public bool SpendLife(int lifeCost, bool checkLife)
    {
        if (GetLife() < lifeCost)
        {
            if (checkLife) PopupManager.Instance.life_shop.Show();
            return false;
        }
        lives.DecrementValue(lifeCost);
        return true;
    }

    /// <summary>Pays, or opens the shop for coins.</summary>
    public bool Purchasing(int cost)
    {
        if (GetCoins() < cost)
        {
            PopupManager.Instance.coins_shop.Show();
            return false;
        }
        coins.DecrementValue(cost);
        return true;
    }

    public int GetCoins() => coins != null ? coins.GetValue() : Preferences.GetInt("coins");
    public int GetLife() => lives != null ? lives.GetValue() : Preferences.GetInt("life");
    public bool IsLifeFull() => GetLife() == ResourceAssets.Instance.gameSettings.CapOfLife;

    public void OnLevelClicked(object sender, LevelReachedEventArgs e)
    {
        // A tap on the interface does not count as one on the map, except in the "grid" scene; an
        // open popup blocks both.
        if ((Scenes.active.name != "grid" && CanvasExtensions.IsPointerOverUIObject()) || PopupManager.Instance.IsAnyPopupOpen()) return;
        SoundBase.Instance.PlayOneShot(SoundBase.Instance.click);
        OpenMenuPlay(e.Number);
    }

    public void OpenMenuPlay(int number)
    {
        Log.Info("open menu play");
        _mapProgressManager.CurrentLevel = number;
        // Cleared so that the next OnLevelReached does not open the menu again by itself.
        openNextLevel = false;
        PopupManager.Instance.play1.Show();
    }

    void OnLevelReached(object sender, LevelReachedEventArgs e) => OnLevelReached();

    public void OnLevelReached()
    {
        int last = _mapProgressManager.GetLastLevel();
        // With 100 levels, a last level of 100 opens the menu, and 101 opens nothing.
        if (openNextLevel && last <= totalLevels && gameSettings.openMenuPlay) OpenMenuPlay(last);
    }

    public override void OnApplicationPause(bool paused)
    {
        if (paused) Keep();
    }

    public override void OnApplicationQuit() => Keep();

    void Keep()
    {
        // A timer at 0 is not written, so the value stored before stays.
        if (RestLifeTimer > 0) Preferences.SetFloat(RestKey, RestLifeTimer);
        Preferences.SetText(DateKey, ServerTime.now.Written());
        Preferences.Save();
    }
}
