namespace SwordCutRun;

/// <summary>What the runner looks like: he waits, runs, cheers, or is ashamed of his sword.</summary>
public class Runner : Component
{
    public ClipPlayer clips;

    string now = "";

    public override void Update()
    {
        string next = !GameMgr.Instance.isOver ? SceneMgr.Instance != null && SceneMgr.Instance.isRunning ? "run" : "wait" : SwordCutRunEnter.Instance.isWon ? "cheer" : "shame";
        if (next == now) return;
        clips.CrossFade(now = next, 0.12f);
    }
}
