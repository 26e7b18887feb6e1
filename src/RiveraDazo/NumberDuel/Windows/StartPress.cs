namespace NumberDuelEnter;

/// <summary>On the surface that begins the board: a swipe there is the first move.</summary>
public class StartPress : Component
{
    Vector2 down;

    public override void OnEnable() => PressProxy.first = null;
    public override void OnPointerDown(PointerEvent e) => down = e.position;
    public override void OnPointerUp(PointerEvent e) => PressProxy.first = PressProxy.Direction(e.position - down);
}
