/*
 * Passes the pointer's entering and leaving to callbacks, typed ones first. Both plain callbacks
 * read eventData, which keeps the last event passed to either.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>The pointer comes and goes.</summary>
public class VorqFunc_PointerMove : Relay<PointerEvent>
{
    [NotStored] public PointerEvent eventData;
    public Action<PointerEvent> onPointerEnter, onPointerExit;
    public Action onPointerEnter2, onPointerExit2;

    public override void OnPointerEnter(PointerEvent e) => Pass(e, onPointerEnter, onPointerEnter2, ref eventData);
    public override void OnPointerExit(PointerEvent e) => Pass(e, onPointerExit, onPointerExit2, ref eventData);
}
