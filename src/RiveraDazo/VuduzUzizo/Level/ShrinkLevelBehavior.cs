namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Some things have to become as small as they can.</summary>
public class ShrinkLevelBehavior : LevelBehavior
{
    public List<TouchToScale> Targets = new();

    public override void Update()
    {
        if (isStopped || Targets.Exists(thing => thing.transform.localScale.x > thing.MinScale.x)) return;
        foreach (TouchToScale thing in Targets) thing.enabled = false;
        Solve();
    }
}
