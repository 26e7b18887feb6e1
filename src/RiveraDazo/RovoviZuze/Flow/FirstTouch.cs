namespace RiveraDazo.RovoviZuze.Game.Script;

/// <summary>The start control: the first touch of the stick begins the race, and steers already.</summary>
public class FirstTouch : Component
{
    public BoundEvent touched = new();

    /// <summary>Stays until he has found out how to steer, but not after the race.</summary>
    public GameObject hint;

    bool isDone;

    public override void OnPointerDown(PointerEvent e)
    {
        if (isDone) return;
        isDone = true;
        touched.Invoke();
    }

    public override void OnDrag(PointerEvent e) => hint.SetActive(false);

    public override void Update()
    {
        if (isDone && !GameApplicationManager.Instance.GameIsRunning) hint.SetActive(false);
    }
}
