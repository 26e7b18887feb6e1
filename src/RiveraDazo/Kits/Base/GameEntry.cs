using vusk;

namespace RiveraDazo.Kits;

/// <summary>What most games do alike towards the client: copy the main template, keep the state, and tell how it ended.</summary>
public abstract class GameEntry<T> : LazySingleton<T>, IFGame where T : class, new()
{
    public Action<string, object[]> messager;
    public Action<string, Action<EngineObject>> loader;

    /// <summary>From 1.</summary>
    public int levelId;

    protected GAME_STATE state;

    /// <summary>The copy of the main template.</summary>
    protected GameObject gameObj;

    /// <summary>The path of the main template. Without it the game stays loading.</summary>
    protected abstract string template { get; }

    /// <summary>The main template has just been copied.</summary>
    protected abstract void Begin();

    public virtual void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        (this.levelId, this.loader, this.messager) = (levelId, loader, messager);
        state = GAME_STATE.LOADING;
        loader(template, Loaded);
    }

    protected virtual void Loaded(EngineObject asset)
    {
        if (gameObj != null) DestroyNow(gameObj);
        if (asset == null)
        {
            Missing();
            return;
        }
        gameObj = Copy((GameObject)asset);
        Begin();
    }

    protected virtual void Missing() => Log.Error(template + " is missing");

    /// <summary>For a number without a level: the game counts as lost.</summary>
    protected void RefuseLevel()
    {
        Log.Error("There is no level " + levelId);
        Fail();
    }

    public GAME_STATE State() => state;
    public abstract void Reset();
    public virtual void Pause() => Enter(GAME_STATE.PAUSE, "Pause");
    public virtual void Resume() => Enter(GAME_STATE.PLAYING, "Resume");
    public virtual void Suspend() => Enter(GAME_STATE.SUSPEND, "Suspend");
    public virtual void Fail() => Finish(false, 51, "Fail");

    protected void Enter(GAME_STATE state, string logged)
    {
        Log.Info(logged);
        this.state = state;
    }

    protected virtual void Finish(bool won, int value, string logged)
    {
        Enter(GAME_STATE.FINISH, logged);
        messager("Finish", [won, value]);
    }

    public virtual void Close()
    {
        if (gameObj != null) DestroyNow(gameObj);
        Enter(GAME_STATE.NONE, "Close");
        messager("Close", null);
    }
}
