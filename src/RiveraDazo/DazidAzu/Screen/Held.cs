namespace DazidAzu;

/// <summary>Whether a finger lies on the slider, also while that is locked.</summary>
public class Held : Component
{
    public bool isHeld { get; private set; }

    public override void OnPointerDown(PointerEvent e) => isHeld = true;
    public override void OnPointerUp(PointerEvent e) => isHeld = false;
    public override void OnDisable() => isHeld = false;
}
