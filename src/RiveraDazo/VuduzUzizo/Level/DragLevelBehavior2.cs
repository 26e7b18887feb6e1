namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>One of the things is the right one.</summary>
public class DragLevelBehavior2 : SandGlassLevelBehavior
{
    public List<GameObject> Flags;

    /// <summary>Number of the right one.</summary>
    public int PassIndex;

    /// <summary>Where the right mark shows.</summary>
    public GameObject True;

    protected override List<GameObject> things => Flags;

    protected override void Judge()
    {
        isPassed = mInfo.id == PassIndex;
        if (!isPassed)
        {
            Refuse();
            return;
        }
        tempT = GameMgr.I.PlayErrorX(true, True.transform.position, 0, false, JudgePass);
        tempPoses.Clear();
    }

    protected override void JudgePass()
    {
        if (this != null) True.SetActive(false);
        base.JudgePass();
    }
}
