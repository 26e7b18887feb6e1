namespace CrazyEraser;

/// <summary>Something that changes once the level is won.</summary>
[ClassOrder(2)] // In the frame of the win itself: what stays in the picture would blink otherwise.
public abstract class AfterWin : Component
{
    VirtoryFlag virtoryFlag;
    protected Animator ani;

    public override void Start()
    {
        virtoryFlag = FindObject<VirtoryFlag>();
        ani = GetComponent<Animator>();
    }

    public override void Update() { if (virtoryFlag.win) Change(); }

    /// <summary>In each frame after the win.</summary>
    protected abstract void Change();
}
