using System.IO;
using Ostrel.Script;
using Packer;
using vusk;

namespace Games.Tests;

/// <summary>
/// Plays every game to its end, opened by the hub as for a player. The input of a game stands in "Plays": the same files
/// can be watched with <c>./play --game NAME --input FILE</c>.
/// </summary>
public class PlayTests : ClientTest
{
    /// <summary>What stands in "game.txt", by the folder of each game of the wall.</summary>
    static readonly Dictionary<string, string> signs = Directory.GetFiles(ProjectContent.Folder + "/riveradazo", "game.txt", SearchOption.AllDirectories)
        .ToDictionary(file => Path.GetFileName(Path.GetDirectoryName(file)));

    static readonly string[] all = [.. signs.Keys.Order()];

    public static IEnumerable<object[]> games => all.Select(game => new object[] { game });

    /// <summary>What is special about a game stands at the head of the input that wins it: "# won: True 100".</summary>
    /// <param name="what">"won", "lost" and "given up" tell what it reports then.</param>
    /// <param name="end">Of the input that loses it only the level counts.</param>
    static string Special(string game, string what, string end = "win") => File.ReadLines(PlayFile(game + "-" + end)).TakeWhile(line => line.StartsWith('#'))
        .Select(line => line[1..].Split(':', 2, StringSplitOptions.TrimEntries)).FirstOrDefault(parts => parts.Length == 2 && parts[0] == what)?[1];

    static bool Is(string game, string what) => Special(game, what) is not null;

    static string Text(object value) => value is Array a ? string.Join(",", a.Cast<object>().Select(Text)) : Convert.ToString(value);
    static string[] Settings() => PlayScope.settings.Select(s => s.name + " " + Text(s.get())).ToArray();

    /// <summary>Its ending comes after its result.</summary>
    static bool TellsAtOnce(string game) => File.ReadLines(signs[game]).Any(line => line.StartsWith("ending:"));

    void Call(string operation) => scripts.Run("Native.Ostrel.Script.MiniGames." + operation + "(require('games').current)");

    void Open(string game, string end = "win") => Open(game, int.Parse(Special(game, "level", end) ?? Special(game, "level") ?? "1"));

    static void Use(string file) => Input.Play(PlayFile(file));

    /// <returns>The frames until the result came.</returns>
    int Play(string game, string end, string expected)
    {
        Use(game + "-" + end);
        int frames = 0;
        for (int rest = 600; told.Count == 0 && rest > 0; frames++)
        {
            host.Step();
            if (!Input.isPlayed) rest--;
        }
        while (Input.isPlayed) host.Step();
        Assert.Equal([expected], told);
        if (!Is(game, "keeps its state")) Assert.Equal(GAME_STATE.FINISH, state);
        return frames;
    }

    /// <summary>Nothing of the run before may reach the new one.</summary>
    void Reset(string when)
    {
        told.Clear();
        Call("Reset");
        Use("rest");
        Until("the level after a reset " + when, () => state == GAME_STATE.PLAYING);
        host.Step(150);
        Assert.True(told.Count == 0 && state == GAME_STATE.PLAYING, "A reset " + when + " leaves the game " + state + ", and it tells: " + string.Join(", ", told));
        Assert.Equal(1, Clock.timeScale);
    }

    void Close(string[] settings)
    {
        scripts.Run("require('hub').back()");
        Assert.Equal("closed", told.Last());
        Assert.Equal(GAME_STATE.NONE, state);
        host.Step(2);
        Assert.Equal(settings, Settings());
        // Only services that a game keeps on purpose may outlive it.
        Assert.Empty(FindObjects<Transform>(inactiveToo: true).Where(t => t.parent == null && t.gameObject.owner is not null && t.gameObject.scene != Scenes.persistent).Select(t => t.name));
    }

    [Theory]
    [MemberData(nameof(games))]
    public void It_can_be_won_lost_paused_given_up_and_opened_again(string game)
    {
        string win = Special(game, "won") ?? "True 51";
        string[] settings = Settings();
        Open(game);
        int moment = Play(game, "win", win);
        foreach (string operation in new[] { "Pause", "Resume", "Fail" }) Call(operation);
        Assert.Equal([win], told);
        Close(settings);

        Open(game);
        Use(game + "-win");
        host.Step(moment - 8);
        Assert.Empty(told);
        Assert.True(MiniGames.isWon || TellsAtOnce(game), "Who leaves while the win is celebrated loses it");
        if (Is(game, "keeps its win"))
        {
            host.Step(9);
            Assert.NotEmpty(told);
        }
        Reset("shortly before the result");
        Call("Pause");
        Reset("during a pause");
        Call("Fail");
        Reset("after a loss");
        Close(settings);

        if (File.Exists(PlayFile(game + "-loss")))
        {
            Open(game, "loss");
            Play(game, "loss", Special(game, "lost") ?? "False 51");
            Close(settings);
        }

        Open(game);
        host.Step(10);
        if (!Is(game, "pauses to win"))
        {
            Call("Pause");
            Assert.Equal(GAME_STATE.PAUSE, state);
        }
        host.Step(60);
        Call("Resume");
        Assert.Equal(GAME_STATE.PLAYING, state);
        Call("Fail");
        Assert.Equal(GAME_STATE.FINISH, state);
        Assert.Equal([Special(game, "given up") ?? "False 51"], told);
        Close(settings);
    }

    [Theory]
    [InlineData("sample")]
    [InlineData("echo")]
    [InlineData("vuduzuzizo")]
    [InlineData("fallingunblock")]
    [InlineData("findtoilet")]
    [InlineData("dadorevuvuraz")]
    [InlineData("brushstroke")]
    [InlineData("mischievousdog")]
    [InlineData("drawpunch")]
    [InlineData("pimzozazizeve")]
    [InlineData("thepuppydeteclive")]
    [InlineData("slidepool")]
    [InlineData("kelbrin")]
    [InlineData("pimzoparkinc")]
    [InlineData("pimzoparkingmaster")]
    public void Who_leaves_while_the_win_is_celebrated_keeps_it(string game)
    {
        string[] settings = Settings();
        Open(game);
        Use(game + "-win");
        for (int rest = 3600; !MiniGames.isWon && rest > 0; rest--) host.Step();
        Assert.Empty(told);
        Close(settings);
        Assert.Equal(["True", "closed"], told);
        Assert.Equal([true, 2.0], scripts.Run("""
            local games = require 'games'
            local game = games.recent()[1]
            return games.hasWon(game, 1), (select(2, games.next(game)))
            """));
    }

    /// <summary>What the others do instead stands at the head of their input.</summary>
    public static IEnumerable<object[]> gamesThatRefuse => all.Where(game => !Is(game, "level 99")).Select(game => new object[] { game });

    [Theory]
    [MemberData(nameof(gamesThatRefuse))]
    public void A_level_that_does_not_exist_is_lost_once(string game)
    {
        scripts.Run("require('hub').play('" + game + "', 99)");
        Until(game, () => told.Count > 0);
        Refused();
        Call("Fail");
        Assert.Equal([Special(game, "refused") ?? Special(game, "given up") ?? "False 51"], told);

        Call("Reset");
        Until("the loss after a reset", () => state == GAME_STATE.FINISH);
        Refused();

        void Refused()
        {
            Expect("There is no level 99");
            // Its file may be missed, too.
            errors.RemoveAll(error => error.Contains("99"));
        }
    }

    [Fact]
    public void A_hundred_games_opened_at_random_leave_nothing_behind()
    {
        var random = new Random(7);
        void OpenAndLeave(string game, bool isAwaited)
        {
            told.Clear();
            scripts.Run("require('hub').play('" + game + "', " + random.Next(1, 4) + ")");
            if (isAwaited) Until(game, () => state == GAME_STATE.PLAYING);
            host.Step(random.Next(30));
            scripts.Run("require('hub').back()");
            Assert.Equal("closed", told.LastOrDefault());
            host.Step(3);
        }

        // What a game brings with its first opening, such as its assembly, stays.
        foreach (string game in all) OpenAndLeave(game, isAwaited: true);
        string[] settings = Settings();
        int objects = FindObjects<Transform>(inactiveToo: true).Length;
        long memory = GC.GetTotalMemory(forceFullCollection: true);
        // Some are left before they have come.
        for (int i = 0; i < 100; i++) OpenAndLeave(all[random.Next(all.Length)], isAwaited: random.Next(4) > 0);
        Assert.Equal(settings, Settings());
        Assert.Equal(objects, FindObjects<Transform>(inactiveToo: true).Length);
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, memory + memory / 10);
    }
}
