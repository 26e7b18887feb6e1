namespace ProtectSheeps;

/// <summary>What somebody thinks of it all: sheep hold their breath while the wolves are under way, and everybody has an opinion of the result.</summary>
[Requires(typeof(SkelvoAnimation))]
public class Mood : Component
{
    /// <summary>Clips. Without one it goes on with what it does.</summary>
    public string whileWolvesRun = "", atWin = "", atLoss = "";

    /// <summary>For the two who met: the wolf takes the wool.</summary>
    public string whenCaught = "";

    string shown = "";

    public override void Update()
    {
        GameMgr game = GameMgr.Instance;
        string clip = !game.isOver ? game.endPoints is null ? "" : whileWolvesRun : !game.isSafe ? IsCaught ? whenCaught : atLoss : atWin;
        if (clip.Length == 0 || clip == shown) return;
        shown = clip;
        GetComponent<SkelvoAnimation>().PlaySkelvoAnimation(clip);
    }

    bool IsCaught => GetComponent<ObstacleInit>() == GameMgr.Instance.catcher || GetComponent<ObstacleInit>() == GameMgr.Instance.caught;
}
