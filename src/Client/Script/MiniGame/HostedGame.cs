using System.Reflection;
using vusk;
using GameMusic = vusk.MiniGameBase.MusicController;

namespace Ostrel.Script;

/// <summary>A mini-game as the client keeps it: begins and ends its scope, and watches what passes between the two.</summary>
sealed class HostedGame
{
    readonly object game;
    readonly PlayScope scope;

    /// <summary>Where it says whether its run is won. Looked up once: buttons ask in each frame.</summary>
    readonly MemberInfo won;

    int opening;
    Action<string, object[]> messager;

    public bool isOpen => scope.isOpen;

    /// <summary>The client has heard how this run ended.</summary>
    public bool isDecided { get; private set; }

    public bool isWon => game is ScriptPlayer scripted ? scripted.table.Get<bool>("isWon") : won switch
    {
        PropertyInfo property => property.GetValue(game),
        FieldInfo kept => kept.GetValue(game),
        _ => null,
    } is true;

    public HostedGame(object game)
    {
        this.game = game;
        won = game.GetType().GetMember("isWon").FirstOrDefault();
        scope = new PlayScope(game.ToString()) { soundGroup = SoundEngine.GroupInGames };
        scope.quitAsked += Close;
    }

    public void Run(Action call) => scope.Run(call);

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        int number = ++opening;
        this.messager = messager;
        isDecided = false;
        scope.Begin();
        scope.Run(() => ((IFGame)game).Open(levelId,
            (path, taker) => Ask<EngineObject>(answer => loader(path, answer), taker),
            (message, values) => Tell(number, messager, message, values)));
    }

    public void Reset()
    {
        isDecided = false;
        scope.Run(((IFGame)game).Reset);
    }

    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) =>
        scope.Run(() => ((IFTinyNet)game).SetupNetAPI(
            (key, value, taker) => Ask<string>(answer => setter(key, value, answer), taker),
            (key, taker) => Ask<string>(answer => getter(key, answer), taker)));

    public void Close()
    {
        int closed = opening;
        try { scope.Run(((IFGame)game).Close); }
        catch
        {
            // What follows its "Close" may have opened it again.
            if (closed == opening) Drop();
            throw;
        }
    }

    /// <summary>Ends a game that does not manage to close, and says "Close" in its place.</summary>
    public void Drop()
    {
        bool hasClosed = !scope.isOpen;
        End();
        scope.DestroyObjects();
        if (!hasClosed) PlayScope.AsHost(() => messager("Close", null));
    }

    /// <summary>Asks the client. The answer reaches the game once, and only while the opening lasts that asked.</summary>
    void Ask<T>(Action<Action<T>> question, Action<T> taker)
    {
        int asked = opening;
        PlayScope.AsHost(() => question(answer =>
        {
            if (taker is null || asked != opening || !scope.isOpen) return;
            Action<T> once = taker;
            taker = null;
            scope.Run(() => once(answer));
        }));
    }

    void Tell(int number, Action<string, object[]> messager, string message, object[] values)
    {
        // Before the client hears it: then all settings are its own again.
        if (message == "Close" && number == opening) End();
        if (message == "Finish" && number == opening) isDecided = true;
        PlayScope.AsHost(() => messager(message, values));
    }

    void End()
    {
        PlayScope.AsHost(() => GameMusic.DestroyThoseOf(scope));
        scope.End();
    }
}
