/*
 * Plays the levels of both rope games by the answers that RopeRules finds in the same level files
 * the games come with. Open starts a level through the Lua hub and records what the game reports
 * at its end in told. The test then taps plug and place for each step of the answer, and told must
 * stay empty until the last move is made.
 */
using System.IO;
using Packer;
using Packer.Kit;
using RiveraDazo.Kits.ZivaraRurizu;
using vusk;

namespace Games.Tests;

/// <summary>Both games with ropes, played by a hand that misses a little.</summary>
public class RopeGameTests : ClientTest
{
    const string Ropes = "zivararurizu", Dolls = "zivararurizudoll";

    /// <summary>
    /// Levels are separated by a blank line, so line ends are made equal before splitting.
    /// </summary>
    static readonly Dictionary<string, RopeRules[]> rules = new[] { Ropes, Dolls }.ToDictionary(game => game, game =>
        File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo", game, "levels.map")).ReplaceLineEndings("\n").Trim().Split("\n\n").Select(level => new RopeRules(level.Split('\n'))).ToArray());

    readonly List<string> told = new();
    /// <summary>
    /// The fixed seed makes the hand miss by the same amounts in each run.
    /// </summary>
    readonly Random random = new(3);

    static ZivaraRurizuGame game => ZivaraRurizuGame.instance;

    /// <summary>
    /// Lua numbers arrive as double, so the value is unboxed as such before it becomes the enum.
    /// </summary>
    GAME_STATE state => (GAME_STATE)(double)scripts.Run("return require('games').state()")[0];

    /// <summary>Opens a level and presses play.</summary>
    void Open(string folder, int level)
    {
        scripts.globals.Set("tell", new Action<object[]>(values => told.Add(string.Join(" ", values))));
        // Wraps games.open to record the values before passing the result on; it has to be in
        // place before the hub plays.
        scripts.Run("""
            local games = require 'games'
            local open = games.open
            function games.open(game, level, finished, closed) open(game, level, function(won, values) tell(values) finished(won) end, closed) end
            """);
        scripts.Run("require('hub').play('" + folder + "', " + level + ")");
        Until(folder, () => state == GAME_STATE.PLAYING, frameSeconds: 0);
        host.Step(40);
        Tap(new Vector2(540, 900));
        host.Step(40);
    }

    void Tap(Vector2 at)
    {
        Input.Inject(new InputEvent(InputEvent.Kind.Press, at));
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Release, at));
        host.Step();
    }

    void Tap(Component thing)
    {
        Vector3 at = GameController.instance.main.WorldToScreenPoint(thing.transform.position);
        Tap(new Vector2(at.x + random.Next(-30, 30), at.y + random.Next(-30, 30)));
    }

    void Move(int rope, int place)
    {
        Tap(RopeManager.instance.GetRope(rope).ropePlugger);
        host.Step(18);
        Tap(PlugPlacesManager.instance.plugPlaces[place]);
        host.Step(18);
    }

    public static IEnumerable<object[]> levels => rules.SelectMany(game => game.Value.Select((_, i) => new object[] { game.Key, i + 1 }));

    [Theory]
    [MemberData(nameof(levels))]
    public void A_shaky_hand_wins_each_level_by_its_shortest_answer(string folder, int level)
    {
        RopeRules level1 = rules[folder][level - 1];
        Open(folder, level);
        foreach ((int rope, int place) in level1.Solve())
        {
            Assert.Empty(told);
            Move(rope, place);
            host.Step(110);
        }
        for (int rest = 300; rest > 0 && told.Count == 0; rest--) host.Step();
        // The doll game reports one more value in front.
        Assert.Equal([folder == Ropes ? "True 100" : "0 True 100"], told);
    }
}
