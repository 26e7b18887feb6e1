using System.IO;
using vusk;

namespace Games.Tests;

/// <summary>
/// Plays every game to its end, opened by the hub as for a player. The input of a game stands in "Plays": the same files
/// can be watched with <c>./play --game NAME --input FILE</c>.
/// </summary>
public class PlayTests : ClientTest
{
    /// <summary>Every game has a row: its folder, and what it reports when it is won, lost by playing, and given up.</summary>
    public static readonly TheoryData<string, string, string, string> games = new()
    {
        { "armyshooter", "True 51", "False 51", "False 51" },
        { "ballsmash", "True 51", "False 51", "False 51" },
        { "basketballmachine", "True 51", "False 51", "False 51" },
        { "brushstroke", "True 100", null, "False 51" },
        { "buildingblocks", "True 51", "False 51", "False 51" },
        { "castleraid", "True True 0", "False False 0", "False False 0" },
        { "chores", "True 51", null, "False 51" },
        { "crazyeraser", "True 100", null, "False 51" },
        { "cutpicture", "True 51", "False 51", "False 51" },
        { "dadorevuvuraz", "0 True 0", "0 False 0", "0 False 0" },
        { "daduderu", "True 51", null, "False 51" },
        { "diceman", "True 51", "False 51", "False 51" },
        { "drawballway", "True 51", "False 51", "False 51" },
        { "drawbreak", "True 100", "False 50", "False 50" },
        { "drawlinestoescape", "True 100", "False 51", "False 51" },
        { "drawpunch", "True True 0", "False False 51", "False False 51" },
        { "driftpark", "True 51", "False 51", "False 51" },
        { "duzhuta", "True 51", "False 51", "False 51" },
        { "duzhutavexil", "True 51", "False 51", "False 51" },
        { "echo", "True 51", "False 51", "False 51" },
        { "fallingunblock", "True 51", "False 51", "False 51" },
        { "flexyring", "True 51", null, "False 51" },
        { "findtoilet", "True 51", null, "False 51" },
        { "goodminer", "True 51", "False 51", "False 51" },
        { "harnqshuiguannew", "True 51", null, "False 51" },
        { "kelbrin", "True 51", null, "False 51" },
        { "laserbeam3d", "True 51", "False 51", "False 51" },
        { "lasteroverload", "True 51", null, "False 51" },
        { "mischievousdog", "True 51", "False 51", "False 51" },
        { "pimzoparkinc", "True True 100", "False False 0", "False False 0" },
        { "pimzoparkingmaster", "True True 100", null, "False False 0" },
        { "pimzozazizeve", "True 66", "False 0", "False False 0" },
        { "pimzozuma", "True 100", "False 0", "False 0" },
        { "pinball", "True 51", "False 51", "False 51" },
        { "protectsheeps", "True 51", "False 51", "False 51" },
        { "ririzidoriduv", "True 100", "False 0", "False 0" },
        { "sample", "True 51", "False 51", "False 51" },
        { "separateanimals", "True 100", "False 51", "False 51" },
        { "slidepool", "True 51", "False 51", "False 51" },
        { "tablefootball", "True 51", null, "False 51" },
        { "thepuppydeteclive", "True 51", "False 51", "False 51" },
        { "ulvikrezurer", "True 51", "False 51", "False 51" },
        { "ulvikvadodira", "True 51", "False 51", "False 51" },
        { "vuduzuzizo", "True True 0", null, "False False 0" },
        { "wexloshadowtrick", "True 51", null, "False 51" },
        { "wexlourgentpursuit", "True 51", null, "False 51" },
        { "yebescapeascension", "True 51", "False 51", "False 51" },
        { "yebmultimaze", "True 51", "False 51", "False 51" },
        { "zirovudaravuriru", "True 51", "False 51", "False 51" },
        { "zivararurizu", "True 100", null, "False 0" },
        { "zivararurizudoll", "0 True 100", "0 False 0", "0 False 0" },
    };

    /// <summary>This game reports its win through the call that pauses others, and its state stays as it is.</summary>
    const string PausesToWin = "crazyeraser";

    /// <summary>These tell a result and leave the rest to the client: their state stays as it is.</summary>
    static readonly string[] keepTheirState = [PausesToWin, "zivararurizu", "zivararurizudoll"];

    /// <summary>These games take no reset from the moment they are solved until they have told so.</summary>
    static readonly string[] keepTheirWin = ["chores", "lasteroverload"];

    /// <summary>The first level of this game is a lesson: it cannot be lost and does not begin again.</summary>
    const string TeachesFirst = "goodminer";

    readonly List<string> told = new();

    public PlayTests()
    {
        scripts.globals.Set("tell", new Action<object[]>(values => told.Add(string.Join(" ", values))));
        scripts.Run("""
            local games = require 'games'
            local open = games.open
            function games.open(game, level, finished, closed)
              tellsAtOnce = game.ending ~= nil
              open(game, level, function(won, values) tell(values) finished(won) end, function() tell { 'closed' } closed() end)
            end
            """);
    }

    static string Text(object value) => value is Array a ? string.Join(",", a.Cast<object>().Select(Text)) : Convert.ToString(value);
    static string[] Settings() => PlayScope.settings.Select(s => s.name + " " + Text(s.get())).ToArray();

    GAME_STATE state => (GAME_STATE)(double)scripts.Run("return require('games').state()")[0];

    bool isWon => (bool)scripts.Run("return require('games').isWon()")[0];

    void Call(string operation) => scripts.Run("Native.Ostrel.Script.MiniGames." + operation + "(require('games').current)");

    void Open(string game)
    {
        told.Clear();
        // Some draw their board while they open.
        Chance.Seed(1);
        scripts.Run("require('hub').play('" + game + "', " + (game == TeachesFirst ? 2 : 1) + ")");
        // How long files take to load may change nothing in the game.
        Until(game, () => state == GAME_STATE.PLAYING, frameSeconds: 0);
    }

    void Begin(string file)
    {
        // Physics has fewer steps than there are frames: they must fall on the same ones each time.
        for (int i = 0; i < 6 && Clock.time - Clock.fixedTime > 0.002f; i++) host.Step();
        Chance.Seed(1);
        Use(file);
    }

    static void Use(string file) => Input.Play(Path.Combine(AppContext.BaseDirectory, "Plays", file + ".input"));

    /// <returns>The frames until the result came.</returns>
    int Play(string file, string expected)
    {
        Begin(file);
        int frames = 0;
        for (int rest = 600; told.Count == 0 && rest > 0; frames++)
        {
            host.Step();
            if (!Input.isPlayed) rest--;
        }
        while (Input.isPlayed) host.Step();
        Assert.Equal([expected], told);
        if (!keepTheirState.Any(file.StartsWith)) Assert.Equal(GAME_STATE.FINISH, state);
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
    }

    [Theory]
    [MemberData(nameof(games))]
    public void It_can_be_won_lost_paused_given_up_and_opened_again(string game, string win, string loss, string failure)
    {
        string[] settings = Settings();
        Open(game);
        int moment = Play(game + "-win", win);
        foreach (string operation in new[] { "Pause", "Resume", "Fail" }) Call(operation);
        Assert.Equal([win], told);
        Close(settings);

        Open(game);
        Begin(game + "-win");
        host.Step(moment - 8);
        Assert.Empty(told);
        Assert.True(isWon || (bool)scripts.Run("return tellsAtOnce")[0], "Who leaves while the win is celebrated loses it");
        if (keepTheirWin.Contains(game))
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

        if (loss is not null)
        {
            Open(game);
            Play(game + "-loss", loss);
            Close(settings);
        }

        Open(game);
        host.Step(10);
        if (game != PausesToWin)
        {
            Call("Pause");
            Assert.Equal(GAME_STATE.PAUSE, state);
        }
        host.Step(60);
        Call("Resume");
        Assert.Equal(GAME_STATE.PLAYING, state);
        Call("Fail");
        Assert.Equal(GAME_STATE.FINISH, state);
        Assert.Equal([failure], told);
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
        Begin(game + "-win");
        for (int rest = 3600; !isWon && rest > 0; rest--) host.Step();
        Assert.Empty(told);
        Close(settings);
        Assert.Equal(["True", "closed"], told);
        Assert.Equal([true, 2.0], scripts.Run("""
            local games = require 'games'
            local game = games.recent()[1]
            return games.hasWon(game, 1), (select(2, games.next(game)))
            """));
    }

    [Theory]
    [InlineData("sample", "level99.asset")]
    [InlineData("separateanimals", "lv99json.json")]
    [InlineData("armyshooter", null)]
    [InlineData("basketballmachine", null)]
    [InlineData("brushstroke", null)]
    [InlineData("chores", null)]
    [InlineData("echo", null)]
    [InlineData("pinball", null)]
    [InlineData("cutpicture", null)]
    [InlineData("daduderu", "level99.txt")]
    [InlineData("diceman", null)]
    [InlineData("driftpark", null)]
    [InlineData("goodminer", "99.json")]
    [InlineData("slidepool", null)]
    [InlineData("thepuppydeteclive", null)]
    [InlineData("laserbeam3d", null)]
    [InlineData("buildingblocks", null)]
    [InlineData("yebescapeascension", "level99.prefab")]
    [InlineData("fallingunblock", null)]
    [InlineData("harnqshuiguannew", "99.prefab")]
    [InlineData("protectsheeps", null)]
    [InlineData("wexloshadowtrick", "Level99")]
    public void A_level_that_does_not_exist_is_lost_once(string game, string file)
    {
        scripts.Run("require('hub').play('" + game + "', 99)");
        Until(game, () => told.Count > 0);
        Expect("There is no level 99");
        if (file is not null) Expect(file);
        Call("Fail");
        Assert.Equal(["False 51"], told);

        Call("Reset");
        Until("the loss after a reset", () => state == GAME_STATE.FINISH);
        Expect("There is no level 99");
        if (file is not null) Expect(file);
    }

    [Fact]
    public void A_hundred_games_opened_at_random_leave_nothing_behind()
    {
        var random = new Random(7);
        void OpenAndLeave(object game, bool isAwaited)
        {
            told.Clear();
            scripts.Run("require('hub').play('" + game + "', " + random.Next(1, 4) + ")");
            if (isAwaited) Until("" + game, () => state == GAME_STATE.PLAYING);
            host.Step(random.Next(30));
            scripts.Run("require('hub').back()");
            Assert.Equal("closed", told.LastOrDefault());
            host.Step(3);
        }

        // What a game brings with its first opening, such as its assembly, stays.
        foreach (object[] row in games) OpenAndLeave(row[0], isAwaited: true);
        string[] settings = Settings();
        int objects = FindObjects<Transform>(inactiveToo: true).Length;
        long memory = GC.GetTotalMemory(forceFullCollection: true);
        // Some are left before they have come.
        for (int i = 0; i < 100; i++) OpenAndLeave(games.ElementAt(random.Next(games.Count))[0], isAwaited: random.Next(4) > 0);
        Assert.Equal(settings, Settings());
        Assert.Equal(objects, FindObjects<Transform>(inactiveToo: true).Length);
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, memory + memory / 10);
    }

    [Fact]
    public void Every_game_has_a_row()
    {
        object[] folders = scripts.Run("local names = {}  for _, game in ipairs(require('games').all) do names[#names + 1] = game.folder:match('[^/]+$') end  return unpack(names)");
        Assert.Equal(folders.Order(), games.Select(row => row[0]).Order());
    }
}
