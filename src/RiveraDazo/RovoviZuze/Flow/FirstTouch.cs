namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>The start control: the first touch of the stick begins the race, and steers already.</summary>
public class FirstTouch : Component
{
    public BoundEvent touched = new();

    bool isDone;

    public override void OnPointerDown(PointerEvent e)
    {
        if (isDone) return;
        isDone = true;
        touched.Invoke();
    }
}
