/*
 * Checks that FSMgr refuses a file that is already open and that a list being saved survives the
 * death of its process. The second test starts its own assembly as a separate program, reads the
 * numbers it prints and compares them with the file left after the kill.
 */
using System.Diagnostics;
using System.IO;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests.Bundles;

public sealed class SaveFileTests : EngineTest
{
    [Fact]
    public void A_file_in_use_is_refused_on_every_thread_and_a_full_disk_leaves_no_other_open()
    {
        // The callback checks for the main thread, so the refusal on the other thread must be
        // logged with nothing after the bars, while the one here ends in "script".
        Ostrel.Base.GameObjectPool.PrintTraceBack = () =>
        {
            MainThread.Check();
            return "script";
        };
        string full = "/dev/full", path = Folders.persistent + "/held";
        FileStream first = OperatingSystem.IsLinux() ? FSMgr.Instance.Get(full) : null, held = FSMgr.Instance.Get(path);
        // Starting from held, second can only become null if the other thread's Get returned null.
        FileStream second = held;
        var other = new Thread(() => second = FSMgr.Instance.Get(path));
        other.Start();
        other.Join();
        Assert.Null(second);
        Expect("FilsStream Get mReference >= 1：" + path + "||");
        Assert.Null(FSMgr.Instance.Get(path));
        Expect(path + "||script");
        Ostrel.Base.GameObjectPool.PrintTraceBack = null;

        // Writes to /dev/full fail for lack of space. The error comes up during Dispose, which
        // must still close held.
        first?.WriteByte(1);
        FSMgr.Instance.Dispose();
        Assert.False(held.CanWrite);
        if (first is not null) Expect("No space left");
    }

    [Fact]
    public void A_client_that_is_killed_while_it_saves_loses_nothing_that_was_saved()
    {
        string path = Folders.persistent + "/list.txt";
        var random = new Random(3);
        for (int round = 0; round < 20; round++)
        {
            using Process saver = Process.Start(new ProcessStartInfo("dotnet", [typeof(SaveFileTests).Assembly.Location, "save", path]) { RedirectStandardOutput = true });
            string last = saver.StandardOutput.ReadLine();
            Thread.Sleep(random.Next(8));
            saver.Kill();
            while (saver.StandardOutput.ReadLine() is { Length: > 0 } line) last = line;
            saver.WaitForExit();
            string[] kept = AssetBundleManager.ReadLocalFile(path).Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // Both numbers come from one save, so a half-written file would show as a mismatch.
            Assert.Equal(kept[0], kept[1]);
            // If 7 was the last number printed, 6 or more must be on disk.
            Assert.True(int.Parse(kept[0]) >= int.Parse(last) - 1, kept[0] + " is on disk, though " + last + " was saved");
        }
    }
}
