using TransRun;
using static TransRun.GameDefine;

namespace Games.Tests;

public class TransRunTests : ClientTest
{
    [Theory]
    [InlineData(3), InlineData(5), InlineData(6), InlineData(7), InlineData(10), InlineData(13), InlineData(19)]
    public void Rec(int level) => Play("transrun", level, new ChangelingRacer(hand, host).Move, "tmprec" + level + "-win", seconds: 100);

    [Fact]
    public void Explore()
    {
        using var log = new System.IO.StreamWriter("/tmp/tr_explore" + Environment.GetEnvironmentVariable("TR_OUT") + ".txt") { AutoFlush = true };
        string only = Environment.GetEnvironmentVariable("TR_LEVELS") ?? "1,2,3,4";
        foreach (int level in only.Split(',').Select(int.Parse))
        {
            Open("transrun", level);
            EPlayerType[] tools = [.. InGameUI.Instance.ChangeTypeArr];
            var line = new System.Text.StringBuilder("level " + level + ": ");
            var times = new System.Text.StringBuilder();
            string Run(Action move, int luck = 1)
            {
                bool? won = Play("transrun", level, move, luck: luck, seconds: 100);
                RoadManager road = WorldManager.Instance.RoadMgr;
                string all = string.Join("/", FindObjects<PlayerControl>().OrderBy(p => p.CurControlType).Select(p => (int)(road.ConvertRoadProgress(p.transform.position.z) * 100)));
                return (won?.ToString() ?? "-") + " " + (int)Clock.time % 1000 + " " + all;
            }
            for (int luck = 1; luck <= 4; luck++)
            {
                float start = Clock.time;
                var racer = new ChangelingRacer(hand, host);
                line.Append(" good" + luck + "=" + Run(racer.Move, luck));
            }
            line.Append("\n   idle=" + Run(() => { if (WorldManager.Instance.CurGameState == EGameState.Ready) Tap(new Vector2(540, 900)); host.Step(); }));
            foreach (EPlayerType tool in tools)
            {
                var racer = new ChangelingRacer(hand, host);
                line.Append(" " + tool + "=" + Run(() => { if (WorldManager.Instance.CurGameState == EGameState.Ready) Tap(new Vector2(540, 900)); PlayerControl p = WorldManager.Instance.Player; if (p != null && p.CurPlayerType != tool) racer.Press(tool); host.Step(10); }));
            }
            int n = 0;
            var masher = new ChangelingRacer(hand, host);
            line.Append(" mash=" + Run(() => { if (WorldManager.Instance.CurGameState == EGameState.Ready) Tap(new Vector2(540, 900)); masher.Press(tools[n++ % tools.Length]); host.Step(30); }));
            log.WriteLine(line);
        }
    }
}
