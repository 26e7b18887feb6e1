using LaserBeam3D;
using Packer;
using Packer.Kit;
using vusk;

namespace Games.Tests;

public class LaserBeam3DTests : ClientTest
{
    static readonly LaserLevel[] levels = LaserBeam3DLevels.Read(System.IO.File.ReadAllText(System.IO.Path.Combine(ProjectContent.Folder, "riveradazo/laserbeam3d/levels.map")));

    static GAME_STATE state => LaserBeam3DEnter.Instance.State();

    void Open(int level)
    {
        scripts.Run("require('hub').play('laserbeam3d', " + level + ")");
        Until("the level", () => state == GAME_STATE.PLAYING);
        host.Step(5);
    }

    static Vector2 Finger(float x, float y) => LaserBeam3DGameManager.Ins.m_Camera.WorldToScreenPoint(new Vector3(x, y, 0));

    void Cut(float x1, float y1, float x2, float y2, int frames = 12)
    {
        Input.Inject(new InputEvent(InputEvent.Kind.Press, Finger(x1, y1)));
        host.Step();
        for (int i = 1; i <= frames; i++)
        {
            Input.Inject(new InputEvent(InputEvent.Kind.Move, Finger(x1 + (x2 - x1) * i / frames, y1 + (y2 - y1) * i / frames)));
            host.Step();
        }
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Release, Finger(x2, y2)));
        host.Step(2);
    }

    string Play(int level, int seed = 0)
    {
        var random = new Random(seed);
        float Shake() => seed == 0 ? 0 : random.NextSingle() * 0.2f - 0.1f;
        Open(level);
        foreach ((float wait, float x1, float y1, float x2, float y2) in levels[level - 1].cuts)
        {
            host.Step(30 + (int)(wait * 60));
            if (LaserBeam3DGameManager.Ins.m_IsGameEnd) break;
            Cut(x1 + Shake(), y1 + Shake(), x2 + Shake(), y2 + Shake(), 8 + random.Next(16));
        }
        int frames = 0;
        string seen = "";
        var last = new Dictionary<GameObject, float>();
        for (; frames < 60 * 12 && state == GAME_STATE.PLAYING; frames++)
        {
            host.Step();
            foreach (GameObject stone in LaserBeam3DGameManager.Ins.MeltObjs)
            {
                Bounds b = stone.GetComponent<MeshRenderer>().bounds;
                foreach (float h in new[] { 1.4f, 3f })
                if (last.TryGetValue(stone, out float y) && y > h && b.min.y <= h) seen += $" [{h}: {b.center.x:0.0}]";
                last[stone] = b.min.y;
            }
        }
        LaserBeam3DEnter entry = LaserBeam3DEnter.Instance;
        return entry.reached + "/" + entry.goal + " " + string.Join(",", LaserBeam3DGameManager.Ins.HostagePC.Select(h => h.isDead ? "dead" : "fine")) + " " + state + " " + LaserBeam3DGameManager.Ins.feast.activeSelf + " " + frames + (state == GAME_STATE.FINISH && LaserBeam3DGameManager.Ins.feast.activeSelf ? "" : " FAILED" + seen);
    }

    [Fact]
    public void Sweep()
    {
        var text = new System.Text.StringBuilder();
        foreach (int level in Enumerable.Range(1, levels.Length))
        {
            if (Environment.GetEnvironmentVariable("LASER") is { Length: > 0 } only && !only.Split(',').Contains("" + level)) continue;
            var watch = System.Diagnostics.Stopwatch.StartNew();
            for (int seed = 0; seed < 5; seed++)
            {
                text.AppendLine(level + ": " + Play(level, seed) + " " + watch.ElapsedMilliseconds);
                scripts.Run("require('hub').back()");
                host.Step(2 + seed);
            }
            System.IO.File.WriteAllText("/tmp/laser.txt", text.ToString());
        }
    }
}
