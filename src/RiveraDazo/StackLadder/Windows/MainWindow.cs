/*
 * Waits on the start screen for a touch on etCtrl, which switches the game to Battle. PanelWindow
 * makes and drives the panel; the overrides here add the touch and the SelectGame message, and
 * call the base so that the panel's own listeners come and go with them.
 */
namespace StackLadderEnter;

/// <summary>Before the run: a touch starts it, and steers from the first moment.</summary>
public class MainWindow : PanelWindow<MainWindow, MainPanel>
{
    protected override string prefix => "Main_";

    // Asked for before the window wakes for the first time.
    public EventTrigger etCtrl => Util.GetChildControl<EventTrigger>(gameObject, "etCtrl");
    public Button btnExit => Util.GetChildControl<Button>(gameObject, "btnExit");

    protected override void InitMsg()
    {
        Send.RegisterMsg(SendType.SelectGame, SelectGame);
        Util.AddListener(etCtrl, Callback.OnPointerDown, PointerDown);
        base.InitMsg();
    }

    protected override void ClearMsg()
    {
        Send.UnregisterMsg(SendType.SelectGame, SelectGame);
        Util.RemoveListener(etCtrl, Callback.OnPointerDown, PointerDown);
        base.ClearMsg();
    }

    public void SelectGame(object[] _) => SetGameType();

    public void PointerDown(InterfaceEvent e)
    {
        Vector2 at = ((PointerEvent)e).position;
        GameStateMgr.Instance.SwitchState(GameState.Battle);
        // Sent only after the switch, so that whatever begins to listen with the Battle state
        // still gets this first press.
        Send.SendMsg(SendType.CtrlDown, at);
    }

    public void OnExitClick()
    {
        SoundMgr.Instance.PlaySound("click");
        BattleCtrl.Instance.BackToSelect();
    }
}
