namespace SwordCutRun;

/// <summary>What the runner looks like: he waits, runs, cheers, or stands there with a broken sword.</summary>
public class Runner : Component
{
    /// <summary>How the broken blade flies off: metres a second, and degrees a second around all axes.</summary>
    static readonly Vector3 off = new(1.6f, 7, 1.5f), tumbles = new(300, 90, -500);

    public ClipPlayer clips;

    /// <summary>Of the sword in his hands.</summary>
    public MeshRenderer blade;

    /// <summary>The blade that breaks off.</summary>
    public Body shard;

    string now = "";

    public override void Update()
    {
        string next = !GameMgr.Instance.isOver ? SceneMgr.Instance != null && SceneMgr.Instance.isRunning ? "run" : "wait" : SwordCutRunEnter.Instance.isWon ? "cheer" : "shame";
        if (next == now) return;
        clips.CrossFade(now = next, 0.12f);
        bool isBroken = next == "shame";
        blade.enabled = !isBroken;
        shard.gameObject.SetActive(isBroken);
        if (!isBroken) return;
        shard.transform.SetPose(blade.transform.position, blade.transform.rotation);
        (shard.velocity, shard.angularVelocity) = (off, tumbles * Maths.ToRadians);
    }
}
