/*
 * Passes pointer presses, releases and clicks to callbacks, typed ones first.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>Presses, releases and clicks.</summary>
public class VorqFunc_PointerClick : Relay<PointerEvent>
{
    /// <summary>
    /// Shared by the three plain callbacks and overwritten before each runs, so it holds the last
    /// event that one of them was called for.
    /// </summary>
    [NotStored] public PointerEvent eventData;
    public Action<PointerEvent> onPointerDown, onPointerUp, onPointerClick;
    public Action onPointerDown2, onPointerUp2, onPointerClick2;

    public override void OnPointerDown(PointerEvent e) => Pass(e, onPointerDown, onPointerDown2, ref eventData);
    public override void OnPointerUp(PointerEvent e) => Pass(e, onPointerUp, onPointerUp2, ref eventData);
    public override void OnPointerClick(PointerEvent e) => Pass(e, onPointerClick, onPointerClick2, ref eventData);
}
