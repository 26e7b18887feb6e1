using System.Diagnostics;
using System.IO;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests.Bundles;

public sealed class SaveFileTests : EngineTest
{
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
            Assert.Equal(kept[0], kept[1]);
            Assert.True(int.Parse(kept[0]) >= int.Parse(last) - 1, kept[0] + " is on disk, though " + last + " was saved");
        }
    }
}
