/*
 * Turns changes of the game's status into menus. While enabled it listens to GameEvent.OnStatus,
 * and OnStatusChanged shows a banner or the pause menu, or raises OnMenuLeadboard. A status only
 * ever shows a menu here; hiding the two is left to Reset.
 */
namespace DadorevUvurazEnter;

/// <summary>Which menu is shown at which status. What only a shop or a map would need is left empty.</summary>
public class MenuManager : Component
{
    public static MenuManager Instance;
    public static event Action OnMenuLeadboard;

    public CanvasRaycaster raycaster;
    public GameObject MenuPlay, MenuPause, MenuWin, MenuFailed, MenuCurrencyShop, PrePlayBanner, PreFailedBanner, PreWinBanner, RewardPopup;
    public GameObject MenuLifeShop, MenuBoostShop, MenuSettings, MenuPurchased, MenuTutorial, Loading, CongratulationsMenu, debugPanel;

    public override void Awake() => Instance = this;
    /// <summary>
    /// The event is static, so OnDisable must take the handler off again, or it would still be
    /// called while this is disabled.
    /// </summary>
    public override void OnEnable() => GameEvent.OnStatus += OnStatusChanged;
    public override void OnDisable() => GameEvent.OnStatus -= OnStatusChanged;

    public void OnStatusChanged(GameState status)
    {
        switch (status)
        {
            case GameState.PrePlayBanner: PrePlayBanner.SetActive(true); break;
            case GameState.Pause: MenuPause.SetActive(true); break;
            case GameState.PlayMenu: OnMenuLeadboard?.Invoke(); break;
        }
    }

    public void Reset()
    {
        MenuPause.SetActive(false);
        PrePlayBanner.SetActive(false);
    }

    public void DebugPanel(bool show)
    {
        // Logged even where there is no panel to show.
        Log.Info("DebugPanel   " + show);
        if (debugPanel != null) debugPanel.SetActive(show);
    }

    public void OnLoadInstancesDone() { }
    public void SetShowLoading(bool show) { }
    public void ShowTutorial() { }
    public void ShowCurrencyShop() { }
    public void ShowLifeShop() { }
    public void ShowPurchased() { }
    public void OnCloseMenuEvent() { }
}
