/*
 * Runs the client as a process of its own, so that it can be killed or denied disk space, and
 * reads the texts it found from its output. Two packages hold the same forty names with old and
 * new words; the mirror serves the newer one as version 2 to a client installed with version 1.
 * The runs of one test share the data folder, which is how a second run can go on from the first.
 */
using System.Diagnostics;
using System.IO;
using Ostrel.Common;
using Ostrel.Sdk;
using Server;

namespace Client.Tests.Update;

/// <summary>Whole clients that find newer files on a server.</summary>
public sealed class KilledUpdateTests : IDisposable
{
    const int Files = 40;

    /// <summary>
    /// Only the name is padded: entry 7 reads "words/07.txt new 7".
    /// </summary>
    static readonly IEnumerable<string> fresh = Enumerable.Range(0, Files).Select(i => $"words/{i:00}.txt new {i}");

    readonly string old = Pack("old "), newer = Pack("new "), data = Directory.CreateTempSubdirectory("killed-").FullName;
    readonly Mirror mirror;

    public KilledUpdateTests()
    {
        string served = Bundles(newer);
        mirror = new Mirror(served);
        string address = "http://127.0.0.1:" + mirror.port + "/";
        Dictionary<string, object> Update(int version) => new()
        {
            ["version"] = version, ["update_url"] = address + "update.json", ["files_url"] = address + "resource/" + version + "/files.txt",
            ["resource_url"] = address + "resource/" + version + "/",
        };
        File.WriteAllText(Bundles(old) + "update.json", Json.Write(Update(1)));
        Directory.CreateDirectory(served + "resource");
        File.WriteAllText(served + "update.json", Json.Write(Update(2)));
        // The link points back at the served folder itself, so resource/2/words/... finds the
        // newer bundles without a copy. The resource folder has to exist before it.
        Directory.CreateSymbolicLink(served + "resource/2", served);
    }

    public void Dispose()
    {
        mirror.Dispose();
        // The parent of each package folder goes too. Recursive deletion removes the link in the
        // served folder and does not follow it, so the loop it forms does no harm.
        foreach (string folder in new[] { Path.GetDirectoryName(old), Path.GetDirectoryName(newer), data }) Directory.Delete(folder, true);
    }

    static string Pack(string word)
    {
        var content = new List<(string, string)>
        {
            ("settings.json", """{"bundle_pass_phrase": "Eighteen character"}"""),
            ("resources/game_config.txt", """{"CHANNEL_ID": 1001, "ENABLE_KORVATH_DEBUG_MODE": false}"""),
        };
        for (int i = 0; i < Files; i++) content.Add(("words/" + i.ToString("00") + ".txt", word + i));
        return SmallPackage.Pack(content.ToArray());
    }

    static string Bundles(string install) => install + "/Assets/StreamingAssets/AssetBundles/Android/";

    /// <returns>The texts that the client found, after it ended or was killed.</returns>
    List<string> Run(int killedAfter = int.MaxValue, params string[] under)
    {
        // What stands in under goes in front of the client's command, so a wrapper such as env
        // becomes the process that is started.
        string[] command = [.. under, "dotnet", typeof(Program).Assembly.Location, "update", old, data];
        using Process client = Process.Start(new ProcessStartInfo(command[0], command[1..]) { RedirectStandardOutput = true });
        // The count is tested before each read, so no further line is awaited once killedAfter is
        // reached; with the default value reading goes on until the output closes.
        var told = new List<string>();
        while (told.Count < killedAfter && client.StandardOutput.ReadLine() is { } line) told.Add(line);
        if (told.Count == killedAfter) client.Kill();
        client.WaitForExit();
        return told;
    }

    [Fact]
    public void An_update_goes_on_where_the_client_was_killed()
    {
        Run(killedAfter: 15);
        // ToArray takes a copy before the requests are cleared; a lazy query would look at the
        // second run's requests instead.
        string[] before = mirror.requests.Where(r => r.Contains("words/")).ToArray();
        mirror.requests.Clear();
        Assert.Equal(fresh, Run());
        // What was being written at that moment may come again.
        Assert.True(before.Length >= 15 && before.Intersect(mirror.requests).Count() <= 2, string.Join(" ", before) + " | " + string.Join(" ", mirror.requests));
    }

    [Fact]
    public void A_full_disk_keeps_nothing_from_the_player()
    {
        // With the signal ignored, a write beyond the limit of 0 fails with an error instead of
        // ending the process. The word "client" fills $0, so "$@" is exactly the dotnet command.
        // Output goes through a pipe, which the file limit does not touch.
        if (!OperatingSystem.IsLinux()) return;
        // No file may grow: for the client that is the same.
        Assert.Equal(fresh, Run(under: ["env", "DOTNET_EnableWriteXorExecute=0", "bash", "-c", "trap '' XFSZ; ulimit -f 0; exec \"$@\"", "client"]));
    }
}
