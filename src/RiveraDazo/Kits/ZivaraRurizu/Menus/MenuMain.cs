/*
 * Shows the level and the steps left, and leads from there into the play. Start subscribes to the
 * two events, calls both handlers once for the present values, and opens the menu. PlayGame is the
 * way out: it lets the game take touches at once and hands StartGame to the private Close, which
 * calls it after the background has faded. Open and Close set _isOpened themselves and leave
 * components switched as it is.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Level and steps. While it is open the play has not begun.</summary>
public class MenuMain : MenuAbs<MenuMain>
{
    const float Time = 0.5f;

    [Stored] Label _currentLevelText, _currentNumberOfStepsText;
    [Stored] List<MenuComponent> _menuComponents = new();
    [Stored] Image _background;
    RunningTask blending;

    public override void Awake()
    {
        base.Awake();
        // Put in the closed position first, so that Open has a way to slide them in from.
        foreach (MenuComponent panel in _menuComponents) panel.SetAsClosed();
    }

    public override void Start()
    {
        RellqGameUtilities.OnChangeCurrentLevel += RellqGameUtilities_OnChangeCurrentLevel;
        RellqGameUtilities.OnChangeCurrentNumberOfSteps += RellqGameUtilities_OnChangeCurrentNumberOfSteps;
        RellqGameUtilities_OnChangeCurrentLevel(RellqGameUtilities.LevelCurrent);
        RellqGameUtilities_OnChangeCurrentNumberOfSteps(RellqGameUtilities.NumberOfStepsCurrent);
        Open();
    }

    public override void OnDestroy()
    {
        // Both events are static, so without this they would call labels of a destroyed menu.
        RellqGameUtilities.OnChangeCurrentLevel -= RellqGameUtilities_OnChangeCurrentLevel;
        RellqGameUtilities.OnChangeCurrentNumberOfSteps -= RellqGameUtilities_OnChangeCurrentNumberOfSteps;
    }

    public void RellqGameUtilities_OnChangeCurrentLevel(int level) => _currentLevelText.text = level.ToString();

    public void RellqGameUtilities_OnChangeCurrentNumberOfSteps(int numberOfSteps)
    {
        _currentNumberOfStepsText.text = numberOfSteps.ToString();
        // Two steps or more are shown in ink, one or none in red.
        _currentNumberOfStepsText.color = Palette.Get(numberOfSteps > 1 ? "ink" : "red");
        _currentNumberOfStepsText.transform.PunchScale(Vector3.one * 0.25f, 0.3f);
    }

    public override void Open()
    {
        _isOpened = true;
        // The background is switched on when the fade starts, since an earlier Close may have
        // switched it off.
        ColorLerp(ref blending, _background, _background.color, Faded(_background.color, 0), Time, () => _background.gameObject.SetActive(true));
        foreach (MenuComponent panel in _menuComponents) panel.Open(Time);
    }

    public override void Close() => Close(null);

    void Close(Action onDone)
    {
        // Cleared before the fade and not after it, so a second touch during the fade returns
        // early from PlayGame and StartGame is not handed over twice.
        _isOpened = false;
        // If Open is called before this fade ends, ColorLerp stops it: the background stays on and
        // onDone is not called.
        ColorLerp(ref blending, _background, _background.color, Faded(_background.color, 0), Time, null, () =>
        {
            _background.gameObject.SetActive(false);
            onDone?.Invoke();
        });
        foreach (MenuComponent panel in _menuComponents) panel.Close(Time);
    }

    /// <summary>Any touch of the board does it. Plugs can be lifted at once, while the panel still fades.</summary>
    public void PlayGame()
    {
        if (!_isOpened) return;
        ZivaraRurizuGame.instance.TakeTouches();
        Close(ZivaraRurizuGame.instance.StartGame);
    }
}
