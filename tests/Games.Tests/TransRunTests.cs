using TransRun;
using static TransRun.GameDefine;

namespace Games.Tests;

public class TransRunTests : ClientTest
{
    [Fact]
    public void Nan()
    {
        using var log = new System.IO.StreamWriter("/tmp/tr_nan.txt") { AutoFlush = true };
        Open("transrun", 3, 1);
        var racer = new ChangelingRacer(hand, host);
        var last = new Queue<string>();
        for (int i = 0; i < 3000; i++)
        {
            racer.Move();
            string text = i + ": " + string.Join(" | ", FindObjects<PlayerControl>().Where(p => p.CurControlType == EControlType.AI_1).Select(p => p.CurPlayerType + " " + p.transform.position + " face " + new AIControl(EAIType.None).GetFaceBlockType(p, out _) + " suit " + string.Join(",", new AIControl(EAIType.None).GetSuitable(p)) + " ani " + p.GetComponentInChildren<Animator>().GetCurrentState().normalizedTime + " " + p.GetComponentInChildren<Animator>().GetCurrentState().IsName("HideAni") + " hits " + string.Join(",", Physics.RaycastAll(new Ray(p.BodyBounds.center, Vector3.forward), 1.5f).Select(h => h.collider.name + h.distance + h.collider.isTrigger))));
            last.Enqueue(text);
            if (last.Count > 6) last.Dequeue();
            if (i % 10 == 0) log.WriteLine(text);
            if (told.Count > 0 || text.Contains("NaN")) { foreach (string l in last) log.WriteLine(l); return; }
        }
        log.WriteLine("no nan");
    }

    [Fact]
    public void Explore()
    {
        using var log = new System.IO.StreamWriter("/tmp/tr_explore.txt") { AutoFlush = true };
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
