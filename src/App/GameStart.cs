using System.Diagnostics;
using System.Threading;
using Ostrel.Script;

namespace Ostrel.App;

/// <summary>Opens a mini-game as soon as the scripts run, past the wall of games.</summary>
sealed class GameStart : Component
{
    const int Limit = 60;

    string game, failure;
    int level;
    bool isAsked;

    public static GameStart Open(string game, int level)
    {
        var start = new GameObject("Game start").AddComponent<GameStart>();
        Persist(start);
        (start.game, start.level) = (game, Math.Max(level, 1));
        return start;
    }

    public override void Update()
    {
        ScriptRuntime scripts = LuaManager.Instance == null ? null : LuaManager.Instance.luaEnv;
        if (isAsked || scripts is null || !(bool)scripts.Run("return require('hub').isReady == true")[0]) return;
        isAsked = true;
        try
        {
            scripts.Global<Func<string, ScriptTable>>("require")("hub").Get<Action<string, int>>("play")(game, level);
        }
        catch (ScriptException e)
        {
            failure = e.Message;
            Log.Error(failure);
        }
    }

    bool isPlaying => isAsked && (double)LuaManager.Instance.luaEnv.Run("return require('games').state()")[0] == (int)vusk.GAME_STATE.PLAYING;

    /// <summary>Lets frames pass until the game can be played, so that recorded input meets it at its first moment.</summary>
    public void Wait(Action step)
    {
        for (var watch = Stopwatch.StartNew(); !isPlaying; Thread.Sleep(1))
        {
            if (failure is not null) throw new FormatException(failure);
            if (watch.Elapsed.TotalSeconds > Limit) throw new InvalidOperationException("The game '" + game + "' is still loading after " + Limit + " seconds");
            step();
        }
    }
}
