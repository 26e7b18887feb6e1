namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>A puzzle whose picture changes when it is solved.</summary>
public abstract class StagedLevelBehavior : LevelBehavior
{
    /// <summary>What only shows until then, and what only shows from then on.</summary>
    public List<GameObject> Before = new(), After = new();

    protected void Solve()
    {
        isStopped = true;
        foreach (GameObject thing in Before) thing.SetActive(false);
        foreach (GameObject thing in After) thing.SetActive(true);
        GameMgr.I.PlayEndParticle();
    }
}
