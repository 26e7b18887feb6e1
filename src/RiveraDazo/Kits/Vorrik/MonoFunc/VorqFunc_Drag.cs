/*
 * Passes the three stages of a drag to callbacks, typed ones first. The plain ones share
 * eventData, which is written just before each of them runs.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>Drags.</summary>
public class VorqFunc_Drag : Relay<PointerEvent>
{
    [NotStored] public PointerEvent eventData;
    public Action<PointerEvent> onDrag, onBeginDrag, onEndDrag;
    public Action onDrag2, onBeginDrag2, onEndDrag2;

    public override void OnDrag(PointerEvent e) => Pass(e, onDrag, onDrag2, ref eventData);
    public override void OnBeginDrag(PointerEvent e) => Pass(e, onBeginDrag, onBeginDrag2, ref eventData);
    public override void OnEndDrag(PointerEvent e) => Pass(e, onEndDrag, onEndDrag2, ref eventData);
}
