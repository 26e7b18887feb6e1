using vusk;

namespace RiveraDazo.LasterOverload;

/// <summary>Laser routing: turn the mirrors until every battery is charged.</summary>
public class LasterOverloadEnter : IFGame, IFTinyNet
{
    /// <summary>The one being played.</summary>
    public static LasterOverloadEnter Enter { get; private set; }

    public GAME_STATE state;
    public LasterOverloadGame game;
    public Action<string, object[]> messager;

    /// <summary>Of every sound. The client writes it, and the texts.</summary>
    public float effectvolum;

    /// <summary>What stands before the level's number, the title, and the countdown with "%s" for the seconds.</summary>
    public string str1, str2, str3;

    public int record_fps;
    public bool isRecordfps;

    /// <summary>The level is solved, and the end is being shown.</summary>
    public bool inSuccesing;

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        inSuccesing = false;
        state = GAME_STATE.LOADING;
        this.messager = messager;
        Enter = this;
        (string set, int first) = levelId < 25 ? ("levels1for24", 1) : levelId < 37 ? ("levels25for36", 25) : ("levels37for48", 37);
        string path = "riveradazo/lasteroverload/prefabs/" + set + ".asset";
        loader(path, asset =>
        {
            if (asset == null) Log.Error(path + " is missing");
            else Begin((Levels)asset, levelId, levelId - first);
        });
        record_fps = Clock.targetFrameRate;
        isRecordfps = true;
        Clock.targetFrameRate = 60;
    }

    void Begin(Levels set, int levelId, int index)
    {
        if (index < 0 || index >= set.levels.Length)
        {
            Log.Error("There is no level " + levelId);
            Fail();
            return;
        }
        game = set.Get(index);
        game.LevelIndex = levelId;
        state = GAME_STATE.PLAYING;
    }

    public GAME_STATE State() => state;
    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) { }

    public void Pause() => Change(GAME_STATE.PAUSE);
    public void Resume() => Change(GAME_STATE.PLAYING);
    public void Suspend() => Change(GAME_STATE.SUSPEND);
    void Change(GAME_STATE to) { if (game != null) state = to; }

    public void Reset() { if (game != null && !inSuccesing) game.GameReset(); }

    public void Win() => Finish(true);
    public void Fail() => Finish(false);

    void Finish(bool won)
    {
        if (game != null)
        {
            game.StopTasks();
            inSuccesing = false;
        }
        state = GAME_STATE.FINISH;
        messager("Finish", [won, 51]);
    }

    /// <summary>Kept: a game that still runs does not close. The client lets it fail first.</summary>
    public void Close()
    {
        if (game != null)
        {
            if (state != GAME_STATE.FINISH) return;
            DestroyNow(game.gameObject);
        }
        // The client may hold on to this object; the level need not stay with it.
        game = null;
        if (isRecordfps) Clock.targetFrameRate = record_fps;
        isRecordfps = false;
        messager("Close", null);
        if (Enter == this) Enter = null;
    }
}
