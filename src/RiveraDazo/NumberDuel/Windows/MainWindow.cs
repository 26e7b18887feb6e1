/*
 * Shows the board's start text and offers two ways on: btnStart switches the game to
 * GameState.Battle, while btnClose gives the board up through Fail.
 */
namespace NumberDuelEnter;

/// <summary>Over the board, before it begins.</summary>
public class MainWindow : BaseWindowWrapper<MainWindow>
{
    // Asked for before the window wakes for the first time.
    Button btnStart => Util.GetChildControl<Button>(gameObject, "btnStart");
    Button btnClose => Util.GetChildControl<Button>(gameObject, "btnClose");

    protected override void InitCtrl() => Util.GetChildControl<Label>(gameObject, "txtStart").text = NumberDuelEnter.Instance.start;

    protected override void InitMsg()
    {
        btnStart.onClick.AddListener(OnBtnStartClick);
        btnClose.onClick.AddListener(OnBtnCloseClick);
    }

    /// <summary>
    /// Takes off the very methods that InitMsg added; with lambdas in both places, the removal
    /// would find no match.
    /// </summary>
    protected override void ClearMsg()
    {
        btnStart.onClick.RemoveListener(OnBtnStartClick);
        btnClose.onClick.RemoveListener(OnBtnCloseClick);
    }

    void OnBtnStartClick() => GameStateMgr.Instance.SwitchState(GameState.Battle);
    void OnBtnCloseClick() => NumberDuelEnter.Instance.Fail();
}
