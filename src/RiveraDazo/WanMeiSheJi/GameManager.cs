namespace WanMeiSheJi;

/// <summary>The judge: turns all archers, lets them shoot, and says how the level ends. It outlives a level; <see cref="Prepare"/> sets it up anew.</summary>
public class GameManager
{
    public static GameManager Getinstance { get; } = new();

    /// <summary>All archers and guards, the player's own among them.</summary>
    public readonly List<Player> Playerscr = new();
    public readonly List<RenZhiScr> Renzhiscr = new();

    public WanMeiSheJiLevelEnter leveinter;

    /// <summary>The level is being played.</summary>
    public bool gametype;
    public int leveNum;

    /// <summary>Arrows left.</summary>
    public int jiannum;
    public JianUI jianscr;

    /// <summary>The player's arrow is in the air.</summary>
    public bool isFly;

    /// <summary>Any arrow is in the air. All have to land before they can be shot again.</summary>
    internal bool areArrowsFlying => Playerscr.Exists(archer => archer.jiantou.Exists(arrow => arrow.move));

    /// <summary>Hints of the level, where it has some: how to play, and that a crossbow woke.</summary>
    public TiShiYindao isshi;
    public PaoTaiTishi jiguantishi;

    internal void Prepare(int level)
    {
        (leveNum, jiannum) = (level, LevelData.dataList[level - 1].AttackNum);
        gametype = false;
        (isshi, jiguantishi, jianscr) = (null, null, null);
    }

    public void StarGame()
    {
        gametype = true;
        Playerscr.Clear();
        Renzhiscr.Clear();
        isFly = false;
    }

    public void StartRotate() => Playerscr.ForEach(archer => archer.StartRotate());

    /// <param name="num">Degrees from where the drag began.</param>
    public void RotateControl(float num) => Playerscr.ForEach(archer => archer.RotatePlay(num));

    public void SheJi()
    {
        jiannum--;
        jianscr.ShowJian();
        // Shields first: the ways of the arrows end at them.
        foreach (Player archer in Playerscr) archer.Zhankai();
        foreach (Player archer in Playerscr) archer.SheJi();
        foreach (Player archer in Playerscr) archer.HideZhu();
        RotateControl(0);
        isFly = true;
    }

    public void SheJiOver()
    {
        foreach (Player archer in Playerscr)
        {
            // Nobody aims any more once the level is decided.
            if (gametype) archer.ShowZhu();
            archer.HideZhankai();
        }
    }

    public void JudgeEnd()
    {
        if (!IsUndecided("11")) return;
        Log.Info("箭用完了  ---还没有失败------------");
        SoundManager.Ins.OverOver();
    }

    /// <summary>The last word, once the last arrow had time to arrive.</summary>
    public void JudgeEnd2()
    {
        if (!IsUndecided("22")) return;
        // An earlier shot may have called for this, while the last arrow has only just left.
        if (Playerscr.Exists(archer => archer.jiantou.Exists(arrow => arrow.willFell)))
        {
            SoundManager.Ins.OverOver();
            return;
        }
        Log.Info("箭用完了失败------------");
        EndLevel(false);
    }

    /// <summary>Ends the level if it is won or lost.</summary>
    /// <returns>It is neither, and no arrow is left.</returns>
    bool IsUndecided(string which)
    {
        if (!gametype) return false;
        WanMeiSheJiEnter entry = WanMeiSheJiEnter.Instance;
        (entry.reached, entry.goal) = (Playerscr.Count(p => !p.isplayer && p.isdie), Playerscr.Count(p => !p.isplayer));
        entry.moves = LevelData.dataList[leveNum - 1].AttackNum - jiannum;
        if (Playerscr.Exists(p => p.isplayer && p.isdie) || Renzhiscr.Exists(h => h.isdie))
        {
            Log.Info("游戏失败" + which);
            EndLevel(false);
            return false;
        }
        if (entry.reached == entry.goal)
        {
            EndLevel(true);
            Log.Info("游戏胜利" + which);
            return false;
        }
        return jiannum <= 0;
    }

    void EndLevel(bool won)
    {
        gametype = false;
        if (won) leveinter.Winover();
        else leveinter.Failover();
    }

    public void OnHideTishi()
    {
        if (isshi != null) isshi.OnHide();
    }

    public void ChongLai() => leveinter.CloseLeve();
}
