using System.IO;
using Packer;
using vusk;

namespace Games.Tests;

public abstract partial class ClientTest
{
    /// <summary>What the open game has told the client: its result, such as "True 51", and "closed".</summary>
    protected readonly List<string> told = new();

    protected readonly Hand hand;

    void ListenToGames()
    {
        scripts.globals.Set("tell", new Action<object[]>(values => told.Add(string.Join(" ", values))));
        scripts.Run("""
            local games = require 'games'
            local open = games.open
            function games.open(game, level, finished, closed)
              open(game, level, function(won, values) tell(values) finished(won) end, function(isDamaged) tell { 'closed' } closed(isDamaged) end)
            end
            """);
    }

    /// <summary>Where the open game stands.</summary>
    protected GAME_STATE state => (GAME_STATE)(double)scripts.Run("return require('games').state()")[0];

    /// <summary>For theories: <c>[MemberData(nameof(Levels), 10)]</c> gives the levels 1 to 10.</summary>
    public static TheoryData<int> Levels(int count) => [.. Enumerable.Range(1, count)];

    /// <summary>The input that <see cref="PlayTests"/> give a game.</summary>
    protected static string PlayFile(string name) => Path.Combine(ProjectContent.Folder, "../tests/Games.Tests/Plays", name + ".input");

    /// <summary>Opens a level as the hub does for a player, after leaving what is open. It begins the same way each time.</summary>
    /// <param name="game">The game's folder in the content.</param>
    /// <param name="luck">Another number shuffles and rolls differently.</param>
    protected void Open(string game, int level = 1, int luck = 1)
    {
        Leave();
        // Once the level stands, a frame more would be one of its own.
        Align();
        told.Clear();
        // Some draw their board while they open.
        Chance.Seed(luck);
        scripts.Run("require('hub').play('" + game + "', " + level + ")");
        // How long files take to load may change nothing in the game.
        Until(game, () => state == GAME_STATE.PLAYING, frameSeconds: 0);
        Chance.Seed(luck);
    }

    /// <summary>The next game that opens finds this text in one of its files.</summary>
    protected void Replace(string file, string text)
    {
        scripts.globals.Set("replaced", new TextAsset(file, System.Text.Encoding.UTF8.GetBytes(text)));
        scripts.Run($$"""
            local files = require 'files'
            local load = files.load
            function files.load(names, patience, each, done)
              files.load = load
              load(names, patience, function(name, asset) each(name, name:match('[^/]+$') == '{{file}}' and replaced or asset) end, done)
            end
            """);
    }

    /// <summary>Physics has fewer steps than there are frames: they must fall on the same ones each time.</summary>
    void Align()
    {
        for (int i = 0; i < 6 && Clock.time - Clock.fixedTime > 0.002f; i++) host.Step();
    }

    /// <summary>Back to the wall.</summary>
    protected void Leave()
    {
        if (state != GAME_STATE.NONE) scripts.Run("require('hub').back()");
    }

    protected void Tap(Vector2 at, int held = 1, int after = 1) => hand.Tap(at, held, after);

    protected void Drag(Vector2 from, Vector2 to, int frames = 8, int held = 1, int after = 1) => hand.Drag(from, to, frames, held, after);

    /// <summary>Lets a player made of code play a level to its end.</summary>
    /// <param name="touch">Asked before each frame, counted from 1: where the fingers are in it. Null lifts them.</param>
    /// <param name="record">
    /// Writes the input file of this name, such as "plane-win" or "plane-loss", for <see cref="PlayTests"/> and <c>./play --input</c>.
    /// One that exists stays: leave nothing but its head to record it anew.
    /// </param>
    /// <param name="seconds">After so much time of the game it is over.</param>
    /// <returns>Whether the level is won; null when it still goes on.</returns>
    protected bool? Play(string game, int level, Func<int, Fingers> touch, string record = null, int luck = 1, int seconds = 180)
    {
        int frame = 0;
        return Play(game, level, () =>
        {
            hand.Touch(touch(++frame));
            host.Step();
        }, record, luck, seconds);
    }

    /// <summary>The same for a player who thinks in moves.</summary>
    /// <param name="move">Asked again and again: taps, drags or waits, and lets frames pass meanwhile.</param>
    protected bool? Play(string game, int level, Action move, string record = null, int luck = 1, int seconds = 180)
    {
        if (record is not null && luck != 1) throw new ArgumentException("Recorded input meets the game with luck 1", nameof(luck));
        Open(game, level, luck);
        string file = record is null || (File.Exists(PlayFile(record)) && File.ReadLines(PlayFile(record)).Any(line => !line.StartsWith('#'))) ? null : Path.GetTempFileName();
        if (file is not null) Input.Record(file);
        for (int last = -1, end = Clock.frameCount + seconds * 60; told.Count == 0 && Clock.frameCount < end;)
        {
            Assert.True(last != Clock.frameCount, "No frame has passed in the last move");
            last = Clock.frameCount;
            move();
        }
        bool? isWon = told.Count == 0 ? null : told[0].Split(' ').Contains("True");
        // Also where no finger came, the file tells how long the game was played.
        hand.Touch(null);
        hand.Lift(after: 1);
        if (file is not null) Keep(record, level, isWon, file);
        return isWon;
    }

    static void Keep(string name, int level, bool? isWon, string recorded)
    {
        Input.Record(null);
        Assert.True(isWon == name.EndsWith("-win", StringComparison.Ordinal), "'" + name + "' is not recorded, for the game ends otherwise: " + (isWon is null ? "it goes on" : isWon == true ? "won" : "lost"));
        // What its head says of the results goes on to hold.
        string head = File.Exists(PlayFile(name)) ? File.ReadAllText(PlayFile(name)) : level == 1 ? "" : "# level: " + level + "\n";
        File.WriteAllText(PlayFile(name), head + File.ReadAllText(recorded));
        File.Delete(recorded);
    }
}
