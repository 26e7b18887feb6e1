namespace CrazyEraser;

/// <summary>Shows another picture once the level is won.</summary>
public class ChangeImage : AfterWin
{
    public GameObject old, New;

    protected override void Change()
    {
        if (old != null) old.SetActive(false);
        New.SetActive(true);
        if (ani != null) ani.SetTrigger("Complete");
    }
}
