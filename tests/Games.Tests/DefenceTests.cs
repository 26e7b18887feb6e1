using ZoraVurEzororu;

namespace Games.Tests;

/// <summary>The whole defence game, as it is played.</summary>
public class DefenceTests : ClientTest
{
    const string Game = "zoravurezororu";

    DefencePlayer Player(bool carries = true, bool merges = true) => new(at => Tap(at, held: 2, after: 6), (from, to) => Drag(from, to, frames: 8, held: 2, after: 14), frames => host.Step(frames), carries, merges);

    [Fact]
    public void Measure()
    {
        int from = int.Parse(Environment.GetEnvironmentVariable("FROM") ?? "8"), to = int.Parse(Environment.GetEnvironmentVariable("TO") ?? "10");
        for (int level = from; level <= to; level++)
        {
            string line = "level " + level + ":";
            foreach ((string name, bool carries, bool merges, bool idle) in new[] { ("carry", true, true, false), ("stay", false, true, false), ("buy", false, false, false), ("idle", false, false, true) })
            {
                DefencePlayer player = Player(carries, merges);
                var watch = System.Diagnostics.Stopwatch.StartNew();
                bool? won = Play(Game, level, idle ? () => host.Step(30) : player.Move, seconds: 400);
                line += $" {name} {won} wave {ZoraVurEzororuEnter.Instance.reached}/{ZoraVurEzororuEnter.Instance.goal} {Clock.time:0}s {watch.Elapsed.TotalSeconds:0.0}s;";
            }
            System.IO.File.AppendAllText("/tmp/def/measure.txt", line + "\n");
        }
    }
}
