/*
 * Plays a range of levels with HolePlayer and appends a line of figures for each, to weigh a
 * level's points against its boss's life.
 */
using AttackHole;
using System.IO;

namespace Games.Tests;

public class HoleTuning : ClientTest
{
    [Fact]
    public void Tune()
    {
        // The file holds the first level, the last and the step: "2 10 4" plays 2, 6 and 10. PART
        // picks the file, so runs can divide the levels.
        string[] range = File.ReadAllText("/tmp/hole/range" + Environment.GetEnvironmentVariable("PART")).Trim().Split(' ');
        for (int level = int.Parse(range[0]); level <= int.Parse(range[1]); level += int.Parse(range[2]))
        {
            var player = new HolePlayer();
            int frames = 0;
            float score = 0, total = 0; int things = 0, size = 0; float far = 0, half = 0;
            var watch = System.Diagnostics.Stopwatch.StartNew();
            bool? won = Play("attackhole", level, frame =>
            {
                frames = frame;
                GameManager game = GameManager.Getinstance;
                if (frame == 3) foreach (Transform t in game.levelManager.transform.GetChild(1)) if (t.tag.StartsWith("tag")) { total += WeaponKind.All[WeaponKind.Of(t.tag)].points; things++; far = MathF.Max(far, t.localPosition.magnitude); }
                // The share of time used when the score first reaches the boss's life: with 30 of
                // 120 left it is 0.75. It stays 0 if that never happens.
                if (frame > 3 && half == 0 && game.getScore.fprogress >= LevelData.datalist[level - 1].nBossLife) half = 1 - game.countDown.fcountime / game.countDown.fMaxtime;
                if (frame > 3) { score = game.getScore.fprogress; size = (int)game.playerMove.fSizeLevel; }
                return player.Touch(frame);
            }, seconds: 90);
            int life = LevelData.datalist[level - 1].nBossLife;
            File.AppendAllText("/tmp/hole/results", $"{level} won={won} {score}/{life}={score / life:0.00} total={total / life:0.0} things={things} size={size} far={far:0.0} done={half:0.00} frames={frames} took={watch.Elapsed.TotalSeconds:0.0}\n");
        }
    }
}
