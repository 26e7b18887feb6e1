namespace FlexyRing;

/// <summary>Answers for a pin that takes no touches. It lies lower than what can be pulled.</summary>
public class LockedPin : Component
{
    public Pedestal pin;

    public override void OnMouseDown() => pin.Refuse();
}
