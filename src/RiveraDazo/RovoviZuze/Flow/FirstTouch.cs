namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>The start control: the first touch of the stick begins the race, and steers already.</summary>
public class FirstTouch : Component
{
    public BoundEvent touched = new();

    /// <summary>Only now he has found out how to steer.</summary>
    public BoundEvent dragged = new();

    bool isDone, hasSteered;

    public override void OnPointerDown(PointerEvent e)
    {
        if (isDone) return;
        isDone = true;
        touched.Invoke();
    }

    public override void OnDrag(PointerEvent e)
    {
        if (hasSteered) return;
        hasSteered = true;
        dragged.Invoke();
    }
}
