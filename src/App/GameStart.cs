using System.Diagnostics;
using System.Threading;
using Ostrel.Script;

namespace Ostrel.App;

/// <summary>Waits for the wall of games, opens one past it if one was asked for, and tells results.</summary>
sealed class GameStart : Component
{
    const int Limit = 60;

    string game, failure;
    int level;
    bool isAsked, isSeeded;

    /// <param name="game">The name of its folder; null stays at the wall.</param>
    /// <param name="level">Counted from 1.</param>
    /// <param name="seeded">Whether it draws the same lots each time.</param>
    public static GameStart Open(string game, int level, bool seeded)
    {
        var start = new GameObject("Game start").AddComponent<GameStart>();
        Persist(start);
        (start.game, start.level, start.isSeeded) = (game, Math.Max(level, 1), seeded);
        return start;
    }

    public override void Update()
    {
        ScriptRuntime scripts = LuaManager.Instance == null ? null : LuaManager.Instance.luaEnv;
        if (isAsked || scripts is null || !(bool)scripts.Run("return require('hub').isReady == true")[0]) return;
        isAsked = true;
        TellResults(scripts);
        // The start takes more or fewer frames each time, and some of them draw lots.
        if (isSeeded) Chance.Seed(1);
        if (game is null) return;
        try
        {
            Func<string, ScriptTable> require = scripts.Global<Func<string, ScriptTable>>("require");
            int levels = require("games").Get<Func<string, ScriptTable>>("named")(game).Get<int>("levels");
            if (level > levels) throw new FormatException("'" + game + "' has no level " + level + "; its last one is " + levels);
            require("hub").Get<Action<string, int>>("play")(game, level);
        }
        catch (Exception e) when (e is ScriptException or FormatException)
        {
            failure = (e as ScriptException)?.error ?? e.Message;
            // A run by frames ends with it.
            if (!isSeeded) Log.Error(failure);
        }
    }

    static void TellResults(ScriptRuntime scripts)
    {
        scripts.globals.Set("tellResult", new Action<object[]>(static values => Console.WriteLine("Finish " + string.Join(" ", values))));
        scripts.Run("""
            local tell = tellResult
            tellResult = nil
            require('games').told = function(_, values) tell(values) end
            """);
    }

    // A level that does not exist is over at once.
    bool isOpen => isAsked && (game is null || (double)LuaManager.Instance.luaEnv.Run("return require('games').state()")[0] >= (int)vusk.GAME_STATE.PLAYING);

    /// <summary>Lets frames pass until the wall or the game can be touched, so that recorded input meets it at its first moment.</summary>
    /// <param name="step">Must move no time: how long files take to load may change nothing in the game.</param>
    public void Wait(Action step)
    {
        for (var watch = Stopwatch.StartNew(); !isOpen; Thread.Sleep(1))
        {
            if (failure is not null) throw new FormatException(failure);
            if (watch.Elapsed.TotalSeconds > Limit) throw new InvalidOperationException((game is null ? "The client" : "The game '" + game + "'") + " is still loading after " + Limit + " seconds");
            step();
        }
        Chance.Seed(1);
    }
}
