/*
 * Tests the log object behind LogDebug.Instance with real files and threads: writing and closing a
 * log, clearing out old ones, reading files in the background and uploading to a small FTP server
 * played by ServeUpload. One more test covers the step files of LogHelpBase. Work done on other
 * threads is awaited through host.RunReal with a condition. The instance is shared by the whole
 * process, so each test ends by destroying it.
 */
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests.Base;

public class LogDebugTests : EngineTest
{
    /// <summary>
    /// Before anything is logged the folder may not exist, and GetFiles would throw then, so a
    /// missing folder counts as no files.
    /// </summary>
    static string[] Files() => Directory.Exists(LogDebug.Instance.GetLogFileRootPath()) ? Directory.GetFiles(LogDebug.Instance.GetLogFileRootPath(), "*.log") : [];

    [Fact]
    public void What_waits_at_the_end_is_in_the_file()
    {
        LogDebug log = LogDebug.Instance;
        // Logging to a file is off until EnableLogFile is set, so this entry must leave no file
        // behind.
        log.HandleLog("ignored", "", LogType.Log);
        Assert.Empty(Files());
        log.EnableLogFile = true;
        log.MAX_CACHED_COUNT = 0;
        log.HandleLog("first", "", LogType.Warning);
        log.HandleLog("二", "at Here", LogType.Exception);
        // Destroy has to write out what still waits before it closes the file; the entry that
        // comes after it must be dropped.
        log.Destroy();
        log.HandleLog("late", "", LogType.Log);
        string file = Assert.Single(Files());
        // An entry is the type and the text with nothing between them, a line break, the stack and
        // another line break. An empty stack therefore leaves a blank line after "Warningfirst".
        Assert.Equal("Warningfirst\n\nException二\nat Here\n", File.ReadAllText(file));
        // After Destroy, Instance gives a log with its default settings again.
        Assert.False(LogDebug.Instance.EnableLogFile);
    }

    [Fact]
    public void What_comes_in_during_the_end_opens_no_other_file()
    {
        // Keeps the destroyed logs until all rounds are over, so a file opened late by a former
        // round is noticed too. The fifty rounds give the race between HandleLog and Destroy many
        // chances to show.
        var ended = new List<LogDebug>();
        for (int round = 0; round < 50; round++)
        {
            LogDebug log = LogDebug.Instance;
            log.EnableLogFile = true;
            bool isOver = false;
            Thread[] talkers = [.. Enumerable.Range(0, 4).Select(i => Background.Start("talker " + i, () => { while (!Volatile.Read(ref isOver)) log.HandleLog("a", "", LogType.Log); }))];
            Assert.True(host.RunReal(() => log.GetCurrentLogFilePath() is not null));
            // The order matters: the file is open and the four talkers are still logging when
            // Destroy runs. Only afterwards are they told to stop.
            log.Destroy();
            Volatile.Write(ref isOver, true);
            foreach (Thread one in talkers) one.Join();
            ended.Add(log);
        }
        Assert.All(ended, log => Assert.Null(log.GetCurrentLogFilePath()));
    }

    [Fact]
    public void Old_files_go_and_thirty_stay()
    {
        string folder = LogDebug.Instance.GetLogFileRootPath();
        Directory.CreateDirectory(folder + "/sub");
        // Even numbers lie in the folder itself and odd ones in "sub", so both levels must be
        // searched. The access time rises by a minute with each number, which makes 0 the oldest.
        for (int i = 0; i < 64; i++)
        {
            string file = folder + (i % 2 == 0 ? "/" : "/sub/") + i + ".log";
            File.WriteAllText(file, "");
            File.SetLastAccessTimeUtc(file, new DateTime(2026, 1, 1).AddMinutes(i));
        }
        LogDebug.Instance.DeleteOldLogFiles();
        Assert.True(host.RunReal(() => Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Length == 30));
        // Of the numbers 0 to 63 the newest thirty are 34 to 63, so 34 must be the lowest one
        // left.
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
        // Seven starts leave five files. The path that sorts last must hold the newest start, so
        // the names have to sort by age.
        Assert.Equal((5, true), (kept.Length, File.ReadAllText(kept.Max()).Contains("start 7")));
    }

    [Fact]
    public void Files_are_read_on_another_thread_and_delivered_once()
    {
        string file = Path.Combine(Folders.persistent, "a.txt");
        File.WriteAllText(file, "hello");
        int answers = 0;
        LogDebug.FileInfo found = null, missing = null;
        // This callback throws on purpose; the reads after it must still be delivered.
        LogDebug.Instance.ReadFile(file, i => { answers++; throw new Exception("a failing callback"); }, false);
        LogDebug.Instance.ReadFile(file, i => { answers++; found = i; }, true);
        LogDebug.Instance.ReadFile(file + "x", i => missing = i, true);
        Assert.True(host.RunReal(() => missing is not null && found is not null));
        // Three more steps give a second delivery the chance to happen, which would raise the
        // count of answers above two.
        host.Step(3);
        Expect("a failing callback");
        // The two answers are the failing callback and the good one, since the third callback does
        // not count. A missing file gives code 1901 and a content of one byte, not null.
        Assert.Equal((2, 0, 1901, 1), (answers, found.errCode, missing.errCode, missing.content.Length));
        // Asked for with true, the content comes compressed; written to a file and unpacked, it
        // must give the text again.
        File.WriteAllBytes(file + ".gz", found.content);
        Assert.True(LogDebug.Decompress(file + ".gz", file + ".out"));
        Assert.Equal("hello", File.ReadAllText(file + ".out"));

        if (!OperatingSystem.IsLinux()) return;
        // It opens, but its first byte cannot be read.
        found = null;
        LogDebug.Instance.ReadFile("/proc/self/mem", i => found = i, true);
        Assert.True(host.RunReal(() => found is not null));
        // A file that opens but fails while being read gives code 1, which tells it apart from a
        // missing one with 1901.
        Assert.Equal((1, 0), (found.errCode, found.size));
        Expect("Input/output error");
    }

    /// <summary>A server of files that answers one upload, after it got the whole file, with this line.</summary>
    static string ServeUpload(TcpListener server, string answer)
    {
        using TcpClient client = server.AcceptTcpClient();
        using var reader = new StreamReader(client.GetStream());
        using var writer = new StreamWriter(client.GetStream()) { AutoFlush = true, NewLine = "\r\n" };
        using var data = new TcpListener(IPAddress.Loopback, 0);
        data.Start();
        string got = "";
        writer.WriteLine("220 ready");
        // Runs until the client closes the control connection, when ReadLine gives null. Only then
        // does the task end and hand over what was stored.
        while (reader.ReadLine() is { } line)
            switch (line.Split(' ')[0])
            {
                case "USER": writer.WriteLine("331 password"); break;
                case "PASS": writer.WriteLine("230 in"); break;
                // Tells the client which port to open for the data. The system picked it, because
                // the data listener was bound to port 0.
                case "EPSV": writer.WriteLine("229 here (|||" + ((IPEndPoint)data.LocalEndpoint).Port + "|)"); break;
                case "STOR":
                    using (TcpClient sender = data.AcceptTcpClient())
                    {
                        writer.WriteLine("150 go on");
                        // ReadToEnd returns when the client closes the data connection, so the
                        // answer below comes after the whole file. The result reads like "STOR
                        // /logs/a b.log=hello".
                        got = line + "=" + new StreamReader(sender.GetStream()).ReadToEnd();
                    }
                    // With null the server stays silent after taking the file, and the client has
                    // to give up by itself.
                    if (answer is not null) writer.WriteLine(answer);
                    break;
                case "PWD": writer.WriteLine("257 \"/\""); break;
                case "TYPE": writer.WriteLine("200 yes"); break;
                default: writer.WriteLine("502 no"); break;
            }
        return got;
    }

    [Theory]
    [InlineData("226 done", true)]
    [InlineData("552 no room", false)]
    [InlineData(null, false)]
    public void An_upload_that_the_server_does_not_keep_is_a_failure(string answer, bool isKept)
    {
        string file = Path.Combine(Folders.persistent, "a.log");
        File.WriteAllText(file, "hello");
        // The silent case has to wait this time out in full, so it gets one second; the others get
        // room for a slow machine. It is set before the upload that uses it.
        FtpUpload.longestSilence = TimeSpan.FromSeconds(answer is null ? 1 : 15);
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        // SendFileToFtp blocks the test's thread, so the server must run on another one.
        var got = Background.Run(() => ServeUpload(server, answer));
        string address = "127.0.0.1:" + ((IPEndPoint)server.LocalEndpoint).Port;
        // A failed upload is told by an exception, so null here means that the server kept the
        // file. The %20 of the address must reach the server as a blank.
        Exception failure = Record.Exception(() => LogDebug.Instance.SendFileToFtp(file, "ftp://" + address + "/logs/a%20b.log", "me", "secret"));
        Assert.True(host.RunReal(() => got.IsCompleted));
        Assert.Equal((isKept, "STOR /logs/a b.log=hello"), (failure is null, got.Result));

        got = Background.Run(() => ServeUpload(server, answer));
        // FtpWeb takes the name unescaped. Nothing catches an exception here, so Upload must not
        // throw even when the server refuses the file or stays silent.
        new FtpTest1.FtpWeb(address, "logs", "me", "secret").Upload("a b.log", "hello"u8.ToArray());
        Assert.True(host.RunReal(() => got.IsCompleted));
        Assert.Equal("STOR /logs/a b.log=hello", got.Result);
    }

    public override void Dispose()
    {
        // Ends the shared log before the base class takes down the surroundings it works in.
        LogDebug.Instance.Destroy();
        base.Dispose();
    }
}
