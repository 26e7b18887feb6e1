using System.Diagnostics;
using System.IO;
using Ostrel.Common;
using Ostrel.Sdk;
using Server;

namespace Client.Tests.Update;

public sealed class KilledUpdateTests
{
    const int Files = 40;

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

    [Fact]
    public void An_update_goes_on_where_the_client_was_killed()
    {
        string old = Pack("old "), fresh = Pack("new "), served = Bundles(fresh), data = Directory.CreateTempSubdirectory("killed-").FullName;
        using var mirror = new Mirror(served);
        string address = "http://127.0.0.1:" + mirror.port + "/";
        Dictionary<string, object> Update(int version) => new()
        {
            ["version"] = version, ["update_url"] = address + "update.json", ["files_url"] = address + "resource/" + version + "/files.txt",
            ["resource_url"] = address + "resource/" + version + "/",
        };
        File.WriteAllText(Bundles(old) + "update.json", Json.Write(Update(1)));
        Directory.CreateDirectory(served + "resource");
        File.WriteAllText(served + "update.json", Json.Write(Update(2)));
        Directory.CreateSymbolicLink(served + "resource/2", served);

        var told = new List<string>();
        string[] before = null;
        foreach (int killedAfter in new[] { 15, Files })
        {
            using Process client = Process.Start(new ProcessStartInfo("dotnet", [typeof(Program).Assembly.Location, "update", old, data]) { RedirectStandardOutput = true });
            told.Clear();
            while (told.Count < killedAfter && client.StandardOutput.ReadLine() is { } line) told.Add(line);
            if (killedAfter < Files)
            {
                client.Kill();
                before = mirror.requests.Where(r => r.Contains("words/")).ToArray();
                mirror.requests.Clear();
            }
            client.WaitForExit();
        }
        Assert.Equal(Enumerable.Range(0, Files).Select(i => $"words/{i:00}.txt new {i}"), told);
        // What was being written at that moment may come again.
        Assert.True(before.Length >= 15 && before.Intersect(mirror.requests).Count() <= 2, string.Join(" ", before) + " | " + string.Join(" ", mirror.requests));
        foreach (string folder in new[] { Path.GetDirectoryName(old), Path.GetDirectoryName(fresh), data }) Directory.Delete(folder, true);
    }
}
