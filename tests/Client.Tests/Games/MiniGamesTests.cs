/*
 * Tests how MiniGames opens and closes a game, native or written in script, and stands between it
 * and the client. BorrowingGame keeps the delegates it is handed and changes the time scale, so
 * the tests can call the former late and see the latter given back. On the client's side, requests
 * collects the loader's answers in the order they were asked for, and told collects messages. A
 * test can therefore answer a request twice, after a new opening or after the close.
 */
using Engine.Testing;
using Ostrel.Script;
using vusk;

namespace Client.Tests.Games;

/// <summary>A game that borrows settings, keeps what it was handed and does as it is told.</summary>
public sealed class BorrowingGame : IFGame, IFTinyNet
{
    public readonly List<string> heard = new();
    public Action<string, Action<EngineObject>> loader;
    public Action<string, object[]> messager;
    public Action<string, string, Action<string>> setter;
    public Action<string, Action<string>> getter;
    /// <summary>
    /// Replaced by tests that need closing to throw or to be noticed.
    /// </summary>
    public Action atClose = () => { };
    GAME_STATE state;

    public void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        (this.loader, this.messager, state) = (loader, messager, GAME_STATE.LOADING);
        Clock.timeScale = 3;
        // LOADING is set before this call, because the loader may answer within it and PLAYING
        // must then remain. A null template also ends loading.
        loader("game.prefab", template =>
        {
            heard.Add(template == null ? "nothing" : template.name);
            state = GAME_STATE.PLAYING;
        });
    }

    public GAME_STATE State() => state;
    public void Reset() => state = GAME_STATE.PLAYING;
    public void Pause() => state = GAME_STATE.PAUSE;
    public void Resume() => state = GAME_STATE.PLAYING;

    public void Fail()
    {
        state = GAME_STATE.FINISH;
        messager("Finish", [false, 51]);
    }

    public void Close()
    {
        atClose();
        state = GAME_STATE.NONE;
        messager("Close", null);
        // Changed after the message on purpose: restoring the scale only when "Close" arrives
        // would leave it at 7.
        Clock.timeScale = 7;
    }

    public void SetupNetAPI(Action<string, string, Action<string>> setter, Action<string, Action<string>> getter) =>
        (this.setter, this.getter) = (setter, getter);
}

public class MiniGamesTests : EngineTest
{
    readonly BorrowingGame game = new();
    readonly List<string> told = new();
    readonly List<Action<EngineObject>> requests = new();

    void Open(int level = 1) => MiniGames.Open(game, level, (_, answer) => requests.Add(answer), Tell);

    /// <summary>
    /// The time scale is noted at the moment of the message, which shows whether it was restored
    /// before the client heard it.
    /// </summary>
    void Tell(string message, object[] values) =>
        told.Add(message + (values is null ? "" : " " + string.Join(",", values)) + " at " + Clock.timeScale);

    [Fact]
    public void Scripts_play_a_native_game_and_one_of_their_own_in_the_same_way()
    {
        using var scripts = new ScriptRuntime();
        // Gives scripts a way to report: it reads its first argument and returns no results.
        scripts.SetGlobal("log", s => { told.Add(s.Read<string>(1)); return 0; });
        scripts.globals.Set("native", game);
        // The script's table mirrors BorrowingGame, with numbers for the states: 0 for none, 2
        // playing, 3 paused, 4 finished. Its methods are called through MiniGames, the native
        // game's on the object itself, and each is played twice so that a second round starts from
        // what the first left behind.
        scripts.Run("""
            local own = { name = 'own game', state = 0 }
            function own:Open(level, loader, messager)
              self.messager, self.state = messager, 1
              Native.Engine.Clock.timeScale = 3
              loader('game.prefab', function(template) self.state = 2 end)
            end
            function own:State() return self.state end
            function own:Pause() self.state = 3 end
            function own:Resume() self.state = 2 end
            function own:Fail() self.state = 4  self.messager('Finish', { false, 51 }) end
            function own:Close() self.state = 0  self.messager('Close', nil)  Native.Engine.Clock.timeScale = 7 end

            local Clock, MiniGames = Native.Engine.Clock, Native.Ostrel.Script.MiniGames
            local function play(call)
              local seen = {}
              local function see() seen[#seen + 1] = call('State') end
              see()
              call('Open', 5, function(path, taker) taker(nil) end, function(message, values)
                seen[#seen + 1] = message .. (values and ' ' .. tostring(values[0]) .. ' ' .. values[1] or '') .. ' at ' .. Clock.timeScale
              end)
              see()  call('Pause')  see()  call('Resume')  see()  call('Fail')  see()  call('Close')  see()
              log(table.concat(seen, ', ') .. ', then ' .. Clock.timeScale)
            end
            for i = 1, 2 do
              play(function(name, ...) return native[name](native, ...) end)
              play(function(name, ...) return MiniGames[name](own, ...) end)
            end
            """);
        // The loader answers within Open, so the state goes from 0 straight to 2. "Finish" is
        // heard at the game's own scale of 3 and "Close" at 1, and the 7 set afterwards is gone
        // too. Four equal lines come from two games in two rounds.
        Assert.Equal(Enumerable.Repeat("0, 2, 3, 2, Finish false 51 at 3, 4, Close at 1, 0, then 1", 4), told);
    }

    [Fact]
    public void An_answer_comes_once_and_only_to_the_opening_that_asked()
    {
        Open();
        requests[0](null);
        // The second answer to the same request is dropped.
        requests[0](null);
        Assert.Equal(["nothing"], game.heard);

        game.loader("late", _ => game.heard.Add("late"));
        Open(2);
        // Request 1 was made under the first opening, so its answer is lost once Open(2) has run;
        // that call made request 2.
        requests[1](null);
        game.loader("after the end", _ => game.heard.Add("after the end"));
        MiniGames.Close(game);
        // Request 3 belongs to the current opening, but the game is closed before the answer.
        requests[3](null);
        Assert.Equal(["nothing"], game.heard);
        Assert.Equal(["Close at 1"], told);
    }

    [Fact]
    public void Stored_texts_pass_while_the_game_is_open()
    {
        var store = new Dictionary<string, string>();
        MiniGames.SetupNetAPI(game, (key, value, reply) => { store[key] = value; reply("0"); }, (key, reply) => reply(store.GetValueOrDefault(key, "")));
        Open();
        game.setter("25", "{}", game.heard.Add);
        // The game may pass no reply. The store above calls its reply without a check, so
        // MiniGames has to give it something that can be called.
        game.setter("26", "", null);
        game.getter("25", game.heard.Add);
        game.getter("27", game.heard.Add);
        // The replies are those of the first set and of both reads; an unknown key reads as an
        // empty text.
        Assert.Equal(["0", "{}", ""], game.heard);
    }

    [Fact]
    public void A_game_that_fails_to_close_gives_back_what_it_borrowed()
    {
        Open();
        game.atClose = () => throw new InvalidOperationException("stuck");
        // The exception reaches the caller, and the scale of 3 from Open is restored all the same.
        // The game threw before it could send "Close" or change the scale itself.
        Assert.Throws<InvalidOperationException>(() => MiniGames.Close(game));
        Assert.Equal(1, Clock.timeScale);
    }

    [Fact]
    public void A_game_that_quits_the_client_is_closed()
    {
        Open();
        game.atClose = () => game.heard.Add("closing");
        requests[0](null);
        // The game quits from inside an answer, as a button in it might.
        game.loader("button", _ => Application.Quit());
        requests[1](null);
        host.Step(2);
        Assert.Equal(["nothing", "closing"], game.heard);
        // The request to quit is used up by closing the game, so the client goes on running.
        Assert.False(Application.quitAsked);
    }
}
