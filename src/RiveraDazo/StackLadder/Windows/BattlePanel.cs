/*
 * Turns presses, moves and releases of the mouse or finger into CtrlDown, CtrlDrag and CtrlUp
 * messages that carry the screen position. It also passes the window's steps on to the progress
 * bar, so InitCtrl has to run before the others; PanelWindow sees to that when it makes the panel.
 */
namespace StackLadderEnter;

/// <summary>Hands on every move of the finger, wherever it is.</summary>
public class BattlePanel : SingletonMonoBehavior<BattlePanel>, IPanel
{
    public EventTrigger etCtrl;
    public LevelSliderProxy levelSliderProxy;

    public virtual void InitCtrl()
    {
        etCtrl = Util.GetChildControl<EventTrigger>(gameObject, "etCtrl");
        levelSliderProxy = Util.AddMissingComponent<LevelSliderProxy>(transform.Find("Root/levelSliderBg"));
        levelSliderProxy.InitCtrl();
    }

    public virtual void OnPreOpen() => levelSliderProxy.OnPreOpen();
    public virtual void OnOpen() => levelSliderProxy.OnOpen();
    public virtual void InitMsg() => levelSliderProxy.InitMsg();
    public virtual void ClearMsg() => levelSliderProxy.ClearMsg();

    public override void Update()
    {
        Vector2 at = Input.mousePosition;
        // In the frame of a press the button also counts as held, so CtrlDown is followed at once
        // by a CtrlDrag from the same point.
        if (Input.GetMouseButtonDown(0)) Send.SendMsg(SendType.CtrlDown, at);
        if (Input.GetMouseButton(0)) Send.SendMsg(SendType.CtrlDrag, at);
        if (Input.GetMouseButtonUp(0)) Send.SendMsg(SendType.CtrlUp, at);
    }

    public void PointerDown(InterfaceEvent e) => Send.SendMsg(SendType.CtrlDown, ((PointerEvent)e).position);
    public void Drag(InterfaceEvent e) => Send.SendMsg(SendType.CtrlDrag, ((PointerEvent)e).position);
    public void PointerUp(InterfaceEvent e) => Send.SendMsg(SendType.CtrlUp, ((PointerEvent)e).position);
}
