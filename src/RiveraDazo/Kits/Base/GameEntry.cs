using TinyStaticData;
using vusk;

namespace RiveraDazo.Kits;

/// <summary>
/// What games do alike towards the client: copy the main template, keep the state, stop and start time, and tell once a run how
/// it ended. A run begins with <see cref="Open"/> or <see cref="Reset"/>.
/// </summary>
/// <remarks>A game that may keep something adds <see cref="IFTinyNet"/> to its bases; all of that is here.</remarks>
public abstract class GameEntry<T> : LazySingleton<T>, IFGame where T : class, new()
{
    public Action<string, object[]> messager;
    public Action<string, Action<EngineObject>> loader;

    /// <summary>From 1.</summary>
    public int levelId;

    /// <summary>Hand a text to the client under a key, and ask for it; none when the game may keep nothing.</summary>
    public Action<string, string, Action<string>> NetSetter;
    public Action<string, Action<string>> NetGetter;

    /// <summary>The key of what the game keeps.</summary>
    public string gameType = "25";

    /// <summary>What the card at the end of a run shows: how much of the goal was reached, and in how many moves. 0 where a game does not count.</summary>
    public int reached, goal, moves;

    /// <summary>The same for what one may collect on the way; the sign that stands for it there is one of the art kit.</summary>
    public int stars, allStars;
    public string starSign = "star";

    /// <summary>Why the run was lost, in the player's language. The card says it where there is no goal to count.</summary>
    public string reason = "";

    /// <summary>Of game time, from the beginning of the run until it was decided.</summary>
    public float seconds { get; private set; }

    /// <summary>The time of the run so far. A game whose clock waits for the first move counts from there.</summary>
    protected virtual float played => counted > 0 ? counted : Clock.time - began;

    float began, counted;

    protected GAME_STATE state;

    /// <summary>The copy of the main template.</summary>
    protected GameObject gameObj;

    /// <summary>The run is won, whether the client has heard of it or not: a player who leaves now keeps the win.</summary>
    public bool isWon { get; private set; }

    /// <summary>Of this run, once it is decided.</summary>
    bool? won;
    bool isTold, isDue, isLost;

    /// <summary>There is no such level, so it cannot begin anew either.</summary>
    bool isRefused;
    Tween ending;

    /// <summary>Of the time that a pause has stopped; 0 without one.</summary>
    float stoppedScale;

    /// <summary>The path of the main template. Without it the game stays loading.</summary>
    protected abstract string template { get; }

    /// <summary>Whether time stands while the game is paused. Otherwise only its state changes.</summary>
    protected virtual bool pauseStopsTime => false;

    /// <summary>The main template has just been copied.</summary>
    protected abstract void Begin();

    /// <summary>What the client hears of a run. It reads the first truth value.</summary>
    protected virtual object[] Result(bool won) => [won, 51];

    public virtual void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        (this.levelId, this.loader, this.messager) = (levelId, loader, messager);
        BeginRun();
        isRefused = false;
        state = GAME_STATE.LOADING;
        Load();
    }

    /// <summary>Asks for the main template; a game that comes in several files asks for all of them.</summary>
    protected virtual void Load() => loader(template, Loaded);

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
        isRefused = true;
        Log.Error("There is no level " + levelId);
        // Its parts would look for one in every frame.
        if (gameObj != null) gameObj.SetActive(false);
        Fail();
    }

    /// <summary>Reads the game's table of texts.</summary>
    /// <param name="game">As its folder is called.</param>
    /// <param name="arrived">The texts can be used.</param>
    protected void LoadTexts(string game, Action arrived = null)
    {
        TinyLang.Init();
        loader(TinyLang.GetAbPath(game), asset =>
        {
            if (asset is not TextAsset texts) return;
            TinyLang.ParserLangText(texts.text);
            arrived?.Invoke();
        });
    }

    /// <summary>Calls back once all have come, with each asset under its path; one that is missing is null.</summary>
    public void LoadAssets(Action<Dictionary<string, EngineObject>> onComplete, params string[] args)
    {
        var loaded = new Dictionary<string, EngineObject>();
        foreach (string path in args)
            loader(path, asset =>
            {
                loaded[path] = asset;
                if (loaded.Count == args.Length) onComplete(loaded);
            });
    }

    /// <summary>What a level may ask of its game, for its own controls. Games add the name of their win.</summary>
    protected Dictionary<string, Action> Commands() => new()
    {
        ["Open"] = () => Open(levelId, loader, messager), ["State"] = () => Log.Info(state), ["Reset"] = Reset, ["Pause"] = Pause,
        ["Fail"] = Lose, ["Suspend"] = Suspend, ["Close"] = Close,
    };

    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) => (NetSetter, NetGetter) = (setter, getter);

    public GAME_STATE State() => state;

    public virtual void Reset()
    {
        // A closed game has nothing to begin anew.
        if (state == GAME_STATE.NONE) return;
        BeginRun();
        Enter(GAME_STATE.PLAYING, "Reset");
        if (isRefused) Open(levelId, loader, messager);
        else Restart();
    }

    /// <summary>Builds the level anew; a game that knows no quicker way opens again.</summary>
    protected virtual void Restart()
    {
        // While the new level loads, the old one could still end, and its result would count for this run.
        if (gameObj != null) DestroyNow(gameObj);
        Open(levelId, loader, messager);
    }

    /// <summary>A game that asks for something before its template calls this first, so that it can already be given up.</summary>
    protected void BeginRun()
    {
        DropResult();
        isTold = false;
        reached = goal = moves = stars = allStars = 0;
        reason = "";
        (began, counted, seconds) = (Clock.time, 0, 0);
        stoppedScale = 0;
        Clock.timeScale = 1;
    }

    public virtual void Pause()
    {
        // What is over does not go on after a pause.
        if (state == GAME_STATE.FINISH) return;
        Enter(GAME_STATE.PAUSE, "Pause");
        if (!pauseStopsTime || Clock.timeScale == 0) return;
        stoppedScale = Clock.timeScale;
        Clock.timeScale = 0;
    }

    public virtual void Resume()
    {
        if (state == GAME_STATE.FINISH) return;
        Enter(GAME_STATE.PLAYING, "Resume");
        if (stoppedScale > 0) Clock.timeScale = stoppedScale;
        stoppedScale = 0;
        if (isDue) Tell();
        else if (isLost) Fail();
    }

    public virtual void Suspend() => Enter(GAME_STATE.SUSPEND, "Suspend");

    /// <summary>Lost at once, whatever the run was about to tell.</summary>
    public virtual void Fail()
    {
        Log.Info("Fail");
        if (isTold) return;
        DropResult();
        won = false;
        Tell();
    }

    /// <summary>A game whose time sometimes runs slower or quicker than the player's calls this in each frame that he plays: the card then shows his.</summary>
    public void CountFrame()
    {
        if (Clock.timeScale > 0) counted += Clock.unscaledDeltaTime;
    }

    /// <summary>The level says that it is lost. The client hears of it after a pause.</summary>
    public virtual void Lose()
    {
        if (state != GAME_STATE.PAUSE) Fail();
        else if (won is null) (won, isLost) = (false, true);
    }

    /// <summary>For a level that shows its win before it calls <see cref="End"/>: a player who leaves now keeps the win.</summary>
    /// <param name="won">False takes it back, where the run may still be lost.</param>
    public void Celebrate(bool won = true) => isWon = won;

    /// <summary>
    /// The run is decided; only the first time counts. The client hears of it after some seconds of game time, in which the game
    /// shows its ending. During a pause it hears nothing.
    /// </summary>
    public void End(bool won, float seconds = 0)
    {
        if (this.won is not null) return;
        this.won = isWon = won;
        this.seconds = played;
        if (seconds > 0) ending = Tweens.Later(seconds, Due);
        else Due();
    }

    void Due()
    {
        isDue = state == GAME_STATE.PAUSE;
        if (!isDue) Tell();
    }

    void Tell()
    {
        (isTold, isDue) = (true, false);
        state = GAME_STATE.FINISH;
        messager("Finish", Result(won.Value));
    }

    /// <summary>For games that count as played once they are suspended. A run that was told already tells nothing more.</summary>
    protected void TellSuspended(params object[] result)
    {
        if (isTold) return;
        DropResult();
        won = isWon = isTold = true;
        messager("Finish", result);
    }

    void DropResult()
    {
        ending?.Stop();
        (ending, won, isWon, isDue, isLost) = (null, null, false, false, false);
    }

    protected void Enter(GAME_STATE state, string logged)
    {
        Log.Info(logged);
        this.state = state;
    }

    public virtual void Close()
    {
        DropResult();
        // What ends with its objects may still report a result.
        (won, isTold) = (false, true);
        if (gameObj != null) DestroyNow(gameObj);
        Enter(GAME_STATE.NONE, "Close");
        messager("Close", null);
    }
}
