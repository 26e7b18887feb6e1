using RiveraDazo.Kits;
using RiveraDazo.TinyFish.Manager;
using vusk;

namespace RiveraDazo.TinyFish;

/// <summary>Steer a small fish: eat whoever is worth no more than you, grow, and keep away from red numbers.</summary>
public class TinyFishEnter : GameEntry<TinyFishEnter>
{
    LevelEnter _levelEnter;

    /// <summary>On the button that stops the time.</summary>
    public string pauseText = "暂停", resumeText = "继续";

    /// <summary>
    /// The goal: so many fish, so much growth, or everybody, with the number of those who are left. A text of growth may
    /// name {2} and {3} instead: they count with what he was worth at the start, like the number over his fish.
    /// </summary>
    public string fishGoal = "需要吃掉：{0}/{1} ", growthGoal = "需要成长值：{0}/{1}", allGoal = "吃掉全部鱼，还剩：{0}";

    protected override string template => FishSourceManager.Instance.gamePath;
    protected override bool pauseStopsTime => true;
    protected override object[] Result(bool won) => won ? [true, 100] : [false, 51];

    protected override void Load()
    {
        // Fish and camera move in physics steps, one for each picture. The number nearest to a sixtieth is a hair too long for that.
        Clock.fixedDeltaTime = MathF.BitDecrement(1 / 60f);
        if (_levelEnter != null) Begin();
        else FishSourceManager.Instance.Init(loader, base.Load);
    }

    protected override void Begin()
    {
        _levelEnter = gameObj.GetComponent<LevelEnter>();
        Dictionary<string, Action> actions = Commands();
        actions["Resume"] = Resume;
        actions["Win"] = Win;
        state = GAME_STATE.PLAYING;
        _levelEnter.Init(levelId, actions);
    }

    internal void RefuseMissingLevel() => RefuseLevel();

    protected override void Restart()
    {
        if (_levelEnter != null) _levelEnter.Reset();
        // It begins as soon as it has come.
        else state = GAME_STATE.LOADING;
    }

    public override void Fail()
    {
        if (_levelEnter != null) _levelEnter.CloseCanvas();
        base.Fail();
    }

    public void Win()
    {
        Log.Info("Win");
        _levelEnter.CloseCanvas();
        End(true);
    }

    public override void Close()
    {
        // Its fish go back to their pools while they still exist.
        if (_levelEnter != null) _levelEnter.ClearAll();
        _levelEnter = null;
        base.Close();
    }
}
