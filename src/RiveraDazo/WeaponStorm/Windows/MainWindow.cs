/*
 * Ties two buttons to the game: start opens the battle window and then switches the state to
 * Battle, close ends the level as failed.
 */
namespace WeaponStormEnter;

/// <summary>Asks whether to begin. Nothing opens it: the level itself waits for the first touch.</summary>
public class MainWindow : BaseWindowWrapper<MainWindow>
{
    /// <summary>
    /// Looked up anew at each use, so InitMsg and ClearMsg need no field filled beforehand.
    /// </summary>
    Button btnStart => Util.GetChildControl<Button>(gameObject, "Root/btnStart");
    Button btnClose => Util.GetChildControl<Button>(gameObject, "Root/btnClose");

    protected override void InitMsg()
    {
        btnStart.onClick.AddListener(OnBtnStartClick);
        btnClose.onClick.AddListener(OnBtnCloseClick);
    }

    protected override void ClearMsg()
    {
        btnStart.onClick.RemoveListener(OnBtnStartClick);
        btnClose.onClick.RemoveListener(OnBtnCloseClick);
    }

    void OnBtnStartClick()
    {
        WindowMgr.Instance.OpenWindow<BattleWindow>();
        GameStateMgr.Instance.SwitchState(GameState.Battle);
    }

    void OnBtnCloseClick() => WeaponStormEnter.Instance.Fail();
}
