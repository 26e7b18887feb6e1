using RiveraDazo.Kits;
using Ostrel.Script;
using vusk;

namespace RiveraDazo.LasterOverload;

/// <summary>Laser routing: turn the mirrors until every battery is charged.</summary>
public class LasterOverloadEnter : GameEntry<LasterOverloadEnter>, IFTinyNet, IGoesBack
{
    /// <summary>The one being played.</summary>
    public static new LasterOverloadEnter Enter { get; private set; }

    /// <summary>The game begins and ends with it.</summary>
    public new GAME_STATE state { get => base.state; set => base.state = value; }
    public LasterOverloadGame game;

    /// <summary>Of every sound. The client writes it, and the texts.</summary>
    public float effectvolum;

    /// <summary>What stands before the level's number, the title, and the countdown with "%s" for the seconds.</summary>
    public string str1, str2, str3;

    public int record_fps;
    public bool isRecordfps;

    /// <summary>The level is solved, and the end is being shown.</summary>
    public bool inSuccesing;

    Levels levels;

    (string name, int first) set => levelId < 25 ? ("levels1for24", 1) : levelId < 37 ? ("levels25for36", 25) : ("levels37for48", 37);
    protected override string template => "riveradazo/lasteroverload/prefabs/" + set.name + ".asset";

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        inSuccesing = false;
        Enter = this;
        base.Open(levelId, loader, messager);
        record_fps = Clock.targetFrameRate;
        isRecordfps = true;
        Clock.targetFrameRate = 60;
    }

    /// <summary>What arrives is a row of levels, each a main template of its own.</summary>
    protected override void Loaded(EngineObject asset)
    {
        levels = asset as Levels;
        if (levels == null) Missing();
        else Begin();
    }

    protected override void Begin()
    {
        int index = levelId - set.first;
        if (index < 0 || index >= levels.levels.Length)
        {
            RefuseLevel();
            return;
        }
        if (gameObj != null) DestroyNow(gameObj);
        game = levels.Get(index);
        gameObj = game.gameObject;
        game.LevelIndex = levelId;
        state = GAME_STATE.PLAYING;
    }

    public override void Pause() { if (game != null) base.Pause(); }
    public override void Resume() { if (game != null) base.Resume(); }
    /// <summary>Not after the result: a game that is suspended can't be closed.</summary>
    public override void Suspend() { if (game != null && state != GAME_STATE.FINISH) base.Suspend(); }

    public override void Reset()
    {
        if (game == null || inSuccesing) return;
        // While it still knows that the level is over: a solved board refuses otherwise. A pause may hold the result back.
        if (isWon) state = GAME_STATE.FINISH;
        game.GameReset();
        base.Reset();
    }

    protected override void Restart() { }

    /// <summary>Closes the help: the board stays as it was turned.</summary>
    public bool GoBack()
    {
        if (game == null || !game.ui.tipPanel.activeSelf) return false;
        game.ui.HideTip();
        return true;
    }

    public void Win()
    {
        StopGame();
        End(true);
    }

    public override void Fail()
    {
        StopGame();
        base.Fail();
    }

    void StopGame()
    {
        if (game == null) return;
        game.StopTasks();
        inSuccesing = false;
    }

    /// <summary>Kept: a game that still runs does not close. The client lets it fail first.</summary>
    public override void Close()
    {
        if (game != null && state != GAME_STATE.FINISH) return;
        // The client may hold on to this object; the level need not stay with it.
        (game, levels) = (null, null);
        if (isRecordfps) Clock.targetFrameRate = record_fps;
        isRecordfps = false;
        Enter = null;
        base.Close();
    }
}
