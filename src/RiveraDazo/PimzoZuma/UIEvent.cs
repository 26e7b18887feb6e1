namespace vuskPimzoZadiEnter;

/// <summary>Passes on what the pointer does to its object.</summary>
public class UIEvent : Component
{
    public event Action click, down, up, drag;

    public override void OnPointerClick(PointerEvent e) => click?.Invoke();
    public override void OnPointerDown(PointerEvent e) => down?.Invoke();
    public override void OnPointerUp(PointerEvent e) => up?.Invoke();
    public override void OnDrag(PointerEvent e) => drag?.Invoke();
}
