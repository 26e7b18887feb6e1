using System.IO;
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests.Base;

public class LogDebugTests : EngineTest
{
    static string[] Files() => Directory.Exists(LogDebug.Instance.GetLogFileRootPath()) ? Directory.GetFiles(LogDebug.Instance.GetLogFileRootPath(), "*.log") : [];

    [Fact]
    public void What_waits_at_the_end_is_in_the_file()
    {
        LogDebug log = LogDebug.Instance;
        log.HandleLog("ignored", "", LogType.Log);
        Assert.Empty(Files());
        log.EnableLogFile = true;
        log.MAX_CACHED_COUNT = 0;
        log.HandleLog("first", "", LogType.Warning);
        log.HandleLog("二", "at Here", LogType.Exception);
        log.Destroy();
        log.HandleLog("late", "", LogType.Log);
        string file = Assert.Single(Files());
        Assert.Equal("Warningfirst\n\nException二\nat Here\n", File.ReadAllText(file));
        Assert.False(LogDebug.Instance.EnableLogFile);
    }

    [Fact]
    public void Old_files_go_and_thirty_stay()
    {
        string folder = LogDebug.Instance.GetLogFileRootPath();
        Directory.CreateDirectory(folder + "/sub");
        for (int i = 0; i < 64; i++)
        {
            string file = folder + (i % 2 == 0 ? "/" : "/sub/") + i + ".log";
            File.WriteAllText(file, "");
            File.SetLastAccessTimeUtc(file, new DateTime(2026, 1, 1).AddMinutes(i));
        }
        LogDebug.Instance.DeleteOldLogFiles();
        Assert.True(host.RunReal(() => Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Length == 30));
        Assert.Equal(34, Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Min(f => int.Parse(Path.GetFileNameWithoutExtension(f))));
    }

    [Fact]
    public void The_steps_of_the_last_five_starts_stay()
    {
        for (int start = 1; start <= 7; start++)
        {
            LogHelpBase.Instance.Log("start " + start);
            LogHelpBase.Instance.PrintAll();
        }
        string[] kept = Directory.GetFiles(Folders.persistent, "Fightlog.txt", SearchOption.AllDirectories);
        Assert.Equal((5, true), (kept.Length, File.ReadAllText(kept.Max()).Contains("start 7")));
    }

    [Fact]
    public void Files_are_read_on_another_thread_and_delivered_once()
    {
        string file = Path.Combine(Folders.persistent, "a.txt");
        File.WriteAllText(file, "hello");
        int answers = 0;
        LogDebug.FileInfo found = null, missing = null;
        LogDebug.Instance.ReadFile(file, i => { answers++; throw new Exception("a failing callback"); }, false);
        LogDebug.Instance.ReadFile(file, i => { answers++; found = i; }, true);
        LogDebug.Instance.ReadFile(file + "x", i => missing = i, true);
        Assert.True(host.RunReal(() => missing is not null && found is not null));
        host.Step(3);
        Expect("a failing callback");
        Assert.Equal((2, 0, 1901, 1), (answers, found.errCode, missing.errCode, missing.content.Length));
        File.WriteAllBytes(file + ".gz", found.content);
        Assert.True(LogDebug.Decompress(file + ".gz", file + ".out"));
        Assert.Equal("hello", File.ReadAllText(file + ".out"));
    }

    public override void Dispose()
    {
        LogDebug.Instance.Destroy();
        base.Dispose();
    }
}
