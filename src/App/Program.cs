using System.IO;
using Gallery;
using Ostrel.Base;

namespace Ostrel.App;

/// <summary>Composes the client and starts it.</summary>
static class Program
{
    const int FramesPerSecond = 60;

    // Half the screen's picture: sharp enough to judge, quick to draw on a machine without a graphics card.
    static readonly Vector2Int unattendedSize = new(540, 960);

    static int Main(string[] words)
    {
        try
        {
            Options options = Options.Read(words);
            if (options.help) { Console.WriteLine(Options.Help); return 0; }
            Type demo = options.demo is null ? null : FindDemo(options.demo);
            Run(options, demo);
            return 0;
        }
        catch (Exception e) when (e is FormatException or InvalidOperationException or IOException)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }

    static void Run(Options options, Type demo)
    {
        var start = new HostOptions { developer = options.developer, installFolder = InstallFolder() };
        if (options.headless)
        {
            using var host = new HeadlessHost(start);
            Open(options, demo, () => host.Step());
            for (int frame = 1; GoesOn(options, frame); frame++) host.Step();
            return;
        }
        var window = new Window("Ostrel", options.stepped ? unattendedSize : null, screenNeeded: !options.stepped);
        using var shown = new WindowHost(window, start, options.stepped);
        Open(options, demo, () => shown.StepFrame(false));
        if (options.shots is not null) Directory.CreateDirectory(options.shots);
        if (!options.stepped) { RunInRealTime(shown, options.shots); return; }
        for (int frame = 1; GoesOn(options, frame); frame++)
        {
            bool saved = options.shots is not null && (frame % FramesPerSecond == 0 || !GoesOn(options, frame + 1));
            shown.StepFrame(saved);
            if (saved) Save(shown, options.shots, frame);
        }
    }

    static void RunInRealTime(WindowHost host, string shots)
    {
        double next = 1;
        host.Run(shots is null ? null : () =>
        {
            if (Clock.realtimeSinceStartup < next && !Application.quitAsked) return;
            next = Clock.realtimeSinceStartup + 1;
            Save(host, shots, Clock.frameCount);
        });
    }

    static void Save(WindowHost host, string folder, int frame) =>
        File.WriteAllBytes(Path.Combine(folder, "frame-" + frame.ToString("00000") + ".png"), host.Photograph().ToPng());

    /// <summary>A program that was built in a checkout runs on what the packer left there; an installed one has its content beside it.</summary>
    static string InstallFolder()
    {
        for (string folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
            if (Directory.Exists(Path.Combine(folder, ".packed", "Assets"))) return Path.Combine(folder, ".packed");
        return null;
    }

    static bool GoesOn(Options options, int frame) =>
        !Application.quitAsked && (options.frames > 0 ? frame <= options.frames : Input.isPlayed);

    static void Open(Options options, Type demo, Action step)
    {
        Sdk.BasicPhone.Register();
        // Without a server the packed content is all there is.
        AssetBundleManager.s_IsLocalReviewing = !options.server;
        AssetBundleManager.serverUpdateJson = options.server ? null : "{}";
        if (demo is not null) new GameObject(demo.Name).AddComponent(demo);
        else Scenes.Load(options.scene ?? "startup");
        if (options.game is not null)
        {
            GameStart start = GameStart.Open(options.game, options.level);
            if (options.stepped)
            {
                Chance.Seed(1);
                start.Wait(step);
            }
        }
        if (options.input is not null) Input.Play(options.input);
    }

    static Type FindDemo(string name)
    {
        Type[] all = typeof(Demo).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Demo)) && !t.IsAbstract).OrderBy(t => t.Name, StringComparer.Ordinal).ToArray();
        return Array.Find(all, t => t.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? throw new FormatException("There is no demo '" + name + "'; there are: " + string.Join(", ", all.Select(t => t.Name)));
    }
}
