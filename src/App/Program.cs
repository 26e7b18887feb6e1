/*
 * Turns the command line into one run of the client and an exit code. Main reads the options, and
 * Run builds a host, without or with a window, before Open loads the scene or demo and starts
 * input and recording. Stepped runs then go frame by frame for as long as GoesOn allows, the
 * others in real time. Input is shared state: it tells the loops which shot is wanted and whether
 * lines are still being played. FormatException, InvalidOperationException and IOException from
 * any step end in Main as a message and exit code 1.
 */
using System.Diagnostics;
using System.IO;
using System.Threading;
using Gallery;
using Ostrel.Base;

namespace Ostrel.App;

/// <summary>Composes the client and starts it.</summary>
static class Program
{
    const int FramesPerSecond = 60;

    // Runs that depend on the frame alone know no other day.
    static readonly DateTime firstDay = new(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    static int Main(string[] words)
    {
        try
        {
            Options options = Options.Read(words);
            if (options.help) { Console.WriteLine(Options.Help); return 0; }
            Type demo = options.demo is null ? null : FindDemo(options.demo);
            // The log's own files keep all of it.
            Log.printed = options.log || options.developer || demo is not null ? LogType.Log : LogType.Assert;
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
        var start = new HostOptions { developer = options.developer, installFolder = InstallFolder(), startDate = options.stepped ? firstDay : null };
        // Looked up before a host exists, so an unknown game fails before anything is played.
        // Options.Read has made sure that --tile comes with --game.
        string tile = options.tile > 0 ? TileOf(options.game) : null;
        if (options.headless)
        {
            using var host = new HeadlessHost(start);
            Open(options, demo, () => host.Step(1, 0));
            // GoesOn is asked about the frame to come: with --frames 3 it steps 1, 2 and 3 and
            // stops at 4.
            for (int frame = 1; GoesOn(options, frame); frame++)
            {
                host.Step();
                if (Input.shot is { } file) Console.WriteLine("not saved: " + file + "; --headless draws nothing");
            }
            return;
        }
        // Half the screen's picture: sharp enough to judge, quick to draw on a machine without a graphics card.
        bool isWatched = !options.stepped || options.byHand;
        var window = new Window("Ostrel", isWatched ? null : Input.measured, screenNeeded: isWatched);
        using var shown = new WindowHost(window, start, options.stepped);
        Open(options, demo, () => shown.StepFrame(false, 0));
        if (!options.stepped) RunInRealTime(shown, options.shots);
        else RunByFrames(shown, options);
        // Shows the last frame that was run, so it must come after the loop and before the host is
        // disposed.
        if (tile is not null) Pictures.SaveTile(shown, tile);
    }

    static void RunByFrames(WindowHost host, Options options)
    {
        host.hears = options.byHand;
        var watch = Stopwatch.StartNew();
        int frame = 0;
        bool isSaved = false;
        var sheet = new Dictionary<int, Picture>();
        while (GoesOn(options, frame + 1))
        {
            frame++;
            // With --frames 150, pictures fall on 60, 120 and 150.
            isSaved = frame % FramesPerSecond == 0 || frame == options.frames;
            bool isOnSheet = options.sheetFrames.Contains(frame);
            host.StepFrame(isSaved || isOnSheet || options.byHand);
            if (isOnSheet) sheet[frame] = Pictures.Take(host);
            if (isSaved && options.shots is not null) Pictures.SaveFrame(host, options.shots, frame);
            if (Input.shot is { } file) SaveShot(host, file, options.isLive);
            // On a slow machine the game is slow too, but what is written down stays true.
            if (options.byHand && TimeSpan.FromSeconds((double)frame / FramesPerSecond) - watch.Elapsed is { Ticks: > 0 } early) Thread.Sleep(early);
        }
        // Back in the order asked for, which may differ from the order played: 90 30 puts frame 90
        // on the left. Frames that were not reached are left out here and reported below.
        Picture[] shown = [.. options.sheetFrames.Where(sheet.ContainsKey).Select(f => sheet[f])];
        if (shown.Length > 0) Pictures.SaveSheet(options.sheet, shown);
        // Which line is the last one shows only when it was played.
        if (!isSaved && options.shots is not null)
        {
            // Input that ends after frame 100 gets one more frame, saved as 101.
            host.StepFrame();
            Pictures.SaveFrame(host, options.shots, frame + 1);
        }
        // Thrown last, so the pictures that were reached are already on disk.
        if (shown.Length < options.sheetFrames.Count) throw new FormatException("The run ended with frame " + frame + ", so --sheet lacks the pictures of later ones");
    }

    /// <summary>
    /// A live run tells of a failed save and plays on; in others the exception ends the run.
    /// </summary>
    static void SaveShot(WindowHost host, string file, bool isLive)
    {
        try
        {
            Pictures.Save(host, Options.PathOf(file));
            Console.WriteLine("saved " + file);
        }
        catch (Exception e) when (isLive && (e is IOException or UnauthorizedAccessException)) { Console.WriteLine("not saved: " + e.Message); }
    }

    static void RunInRealTime(WindowHost host, string shots)
    {
        double next = 1;
        host.Run(shots is null ? null : () =>
        {
            // Quitting takes a last picture even if the second is not over.
            if (Clock.realtimeSinceStartup < next && !Application.quitAsked) return;
            // Counted from this picture, not from the last due time: one taken at 3.4 makes the
            // next due at 4.4, so a stall causes no burst.
            next = Clock.realtimeSinceStartup + 1;
            Pictures.SaveFrame(host, shots, Clock.frameCount);
        });
    }

    /// <summary>Tells where the game stands before it waits for the next line.</summary>
    static IEnumerable<string> LiveLines(Options options)
    {
        using TextReader reader = options.readsStandard ? Console.In
            : new StreamReader(new FileStream(options.input, FileMode.OpenOrCreate, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));
        for (int told = 0; ;)
        {
            // Several lines read within one frame tell its number once; before the first frame
            // nothing is told.
            if (Input.playedFrame > told) Console.WriteLine("frame " + (told = Input.playedFrame));
            string line;
            while ((line = reader.ReadLine()) is null)
            {
                // Null means the end for now: a followed file may still grow and is asked again,
                // other input is over.
                if (!options.follows) yield break;
                Thread.Sleep(20);
            }
            yield return line;
        }
    }

    static string TileOf(string game)
    {
        string content = Path.Combine(InstallFolder() ?? "", "..", "content");
        string file = !Directory.Exists(content) ? null : Directory.GetFiles(content, "game.txt", SearchOption.AllDirectories)
            .FirstOrDefault(f => Path.GetFileName(Path.GetDirectoryName(f)).Equals(game, StringComparison.OrdinalIgnoreCase));
        // The ".." takes away game.txt, which leaves tile.png beside it.
        return file is null ? throw new FormatException("There is no content folder of a game '" + game + "' for the tile") : Path.GetFullPath(Path.Combine(file, "..", "tile.png"));
    }

    /// <summary>A program that was built in a checkout runs on what the packer left there; an installed one has its content beside it.</summary>
    static string InstallFolder()
    {
        // Nobody else's folder further up may take the place of the client's own content.
        if (Directory.Exists(Path.Combine(AppContext.BaseDirectory, "Assets"))) return null;
        // Climbs from the program's folder to the root, where GetDirectoryName gives null and ends
        // the loop.
        for (string folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
            if (Directory.Exists(Path.Combine(folder, ".packed", "Assets"))) return Path.Combine(folder, ".packed");
        return null;
    }

    /// <summary>
    /// A frame limit outranks input: the run goes on to it though the lines have ended, and stops
    /// there though some are left.
    /// </summary>
    static bool GoesOn(Options options, int frame) =>
        !Application.quitAsked && (options.frames > 0 ? frame <= options.frames : options.byHand || Input.isPlayed);

    static void Open(Options options, Type demo, Action step)
    {
        Sdk.BasicPhone.Register();
        // Without a server the packed content is all there is.
        AssetBundleManager.s_IsLocalReviewing = !options.server;
        AssetBundleManager.serverUpdateJson = options.server ? null : "{}";
        if (options.stepped) Chance.Seed(1);
        if (demo is not null) new GameObject(demo.Name).AddComponent(demo);
        else Scenes.Load(options.scene ?? "startup");
        // Written input without a demo or scene is meant for the client, so GameStart is needed
        // even without a game, to wait for the wall.
        bool playsClient = options.input is not null && demo is null && options.scene is null;
        if (options.game is not null || playsClient)
        {
            GameStart start = GameStart.Open(options.game, options.level, options.stepped);
            // Must come before input and recording begin, so that frames spent loading do not
            // count. Real-time runs do not wait; GameStart works from its own Update there.
            if (options.stepped) start.Wait(step);
        }
        // Asked first because live runs set the input path too, even for "-".
        if (options.isLive) Input.Play(LiveLines(options), Console.WriteLine);
        else if (options.input is not null) Input.Play(options.input);
        if (options.record is not null) Input.Record(options.record);
    }

    static Type FindDemo(string name)
    {
        // Sorted so that the list in the message below reads by name.
        Type[] all = typeof(Demo).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Demo)) && !t.IsAbstract).OrderBy(t => t.Name, StringComparer.Ordinal).ToArray();
        return Array.Find(all, t => t.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? throw new FormatException("There is no demo '" + name + "'; there are: " + string.Join(", ", all.Select(t => t.Name)));
    }
}
