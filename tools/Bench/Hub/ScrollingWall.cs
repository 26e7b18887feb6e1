using System.Threading;
using Ostrel.Base;
using Ostrel.Script;
using Packer;

namespace Bench.Hub;

/// <summary>
/// The player drags the wall of games to its end and back. The slowest frame counts, until its picture is finished. Each round
/// starts the client anew, so that all that comes only once comes each time: tiles, letters, pictures on their way to the device.
/// </summary>
sealed class ScrollingWall : Row
{
    const int Starts = 5, Drags = 4, DragFrames = 20, GlideFrames = 40;
    const float Left = 270, Low = 200, High = 700;

    static readonly Vector2Int size = new(270, 480);

    public override string name => "the slowest frame of scrolling through the games, against the median";
    public override double target => 2;

    public override double Measure()
    {
        // Every round plays the same frames: what the machine does beside us meets one of them once.
        double[] best = Scroll();
        for (int i = 1; i < Starts; i++) best = [.. best.Zip(Scroll(), Math.Min)];
        double median = best.Order().ElementAt(best.Length / 2);
        if (Environment.GetEnvironmentVariable("BENCH_TIMES") is not null)
            Console.WriteLine(FormattableString.Invariant($"  frame {Array.IndexOf(best, best.Max())} took {best.Max() * 1000:0.0} ms, the median {median * 1000:0.0} ms"));
        return best.Max() / median;
    }

    static double[] Scroll()
    {
        using var host = new WindowHost(new Window("wall", size, screenNeeded: false), new HostOptions { installFolder = ProjectContent.InstallFolder }, stepped: true);
        Ostrel.Sdk.BasicPhone.Register();
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        Engine.Scenes.Load("startup");
        while (LuaManager.Instance == null || LuaManager.Instance.luaEnv is not { } scripts || !(bool)scripts.Run("return require('hub').isReady == true")[0])
        {
            host.StepFrame();
            Thread.Sleep(1);
        }
        for (int i = 0; i < GlideFrames; i++) Frame(host);

        var times = new List<double>();
        void Pointer(InputEvent.Kind what, float y)
        {
            Input.Inject(new InputEvent(what, new Vector2(Left, y)));
            times.Add(Frame(host));
        }
        for (int drag = 0; drag < Drags * 2; drag++)
        {
            (float from, float to) = drag < Drags ? (Low, High) : (High, Low);
            Pointer(InputEvent.Kind.Press, from);
            for (int i = 1; i <= DragFrames; i++) Pointer(InputEvent.Kind.Move, Maths.Lerp(from, to, (float)i / DragFrames));
            Pointer(InputEvent.Kind.Release, to);
            for (int i = 0; i < GlideFrames; i++) times.Add(Frame(host));
        }
        return [.. times];
    }

    static double Frame(WindowHost host) => Seconds(() =>
    {
        host.StepFrame();
        // The device answers when it has drawn everything.
        Engine.Drawing.device.Read(null, 0, 0, 1, 1);
    });
}
