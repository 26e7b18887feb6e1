namespace CrazyEraser;

/// <summary>Shows another picture once the level is won.</summary>
public class ChangeImage : Component
{
    VirtoryFlag virtoryFlag;
    public GameObject old, New;
    Animator ani;

    public override void Start()
    {
        virtoryFlag = FindObject<VirtoryFlag>();
        ani = GetComponent<Animator>();
    }

    public override void Update()
    {
        if (!virtoryFlag.win) return;
        if (old != null) old.SetActive(false);
        New.SetActive(true);
        if (ani != null) ani.SetTrigger("Complete");
    }
}
