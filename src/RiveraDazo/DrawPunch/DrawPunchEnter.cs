using RiveraDazo.Kits.Launch;
using vusk;

namespace DrawPunchEnter;

/// <summary>The brawler: a swipe throws the boxer across the ring, fist first; circles and triangles are his special blows.</summary>
public class DrawPunchEnter : LaunchEntry<DrawPunchEnter, Launch>
{
    public int maxLevel = 30;

    // The client gives those of its language.
    public string level = "Level {0}", fight = "FIGHT!", iron = "Iron skin", gloves = "Big gloves", weapon = "A weapon";
    public string win = "YOU WIN!", loss = "YOU FAILED!", next = "Next", again = "Restart";

    public string Text(Words words) => words switch
    {
        Words.Level => string.Format(level, LevelMgr.Instance.LogLevel), Words.Fight => fight, Words.Iron => iron, Words.Gloves => gloves, _ => weapon,
    };

    protected override string template => "riveradazo/drawpunch/prefab/levelcomponents/minigame.prefab";

    protected override object[] Result(bool won) => won ? [true, true, 0] : [false, false, 51];

    protected override void Begin()
    {
        base.Begin();
        // 0 is the last ring, and past that the later ones come again.
        if (levelID < 0) RefuseLevel();
    }

    protected override void Restart() => Send.SendMsg(SendType.RestartGame);

    public void Finish()
    {
        if (state == GAME_STATE.FINISH) return;
        Log.Info("Finish");
        End(true);
    }

    public override void Suspend() => state = GAME_STATE.SUSPEND;

    public override void Fail()
    {
        if (state != GAME_STATE.FINISH) base.Fail();
    }
}
