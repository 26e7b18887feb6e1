using System.IO;
using System.Text;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Common;
using Ostrel.Sdk;
using Server;

namespace Client.Tests.Update;

/// <summary>A client with a small package, its updater, and two mirrors of an update service.</summary>
public abstract class UpdateTest : EngineTest
{
    static readonly (string, string)[] content =
    [
        ("settings.json", """{"bundle_pass_phrase": "Eighteen character", "update_scramble_byte": "90"}"""),
        ("resources/game_config.txt", """{"CHANNEL_ID": 1001, "CHANNEL_TAG": "com.sample", "ENABLE_KORVATH_DEBUG_MODE": false}"""),
        ("words/hello.txt", "Good morning"),
    ];

    /// <summary>What the servers offer.</summary>
    protected readonly string served = Directory.CreateTempSubdirectory("served-").FullName;
    protected readonly Mirror first, second;
    protected readonly List<string> errorsShown = new();
    protected int completed;

    protected static string Package => BaseLoader.GetStreamingAssetsPath();
    protected static string Persistent => BaseLoader.GetBasePersistentUrl().Replace("file://", "");

    protected UpdateTest() : base(new HostOptions { installFolder = SmallPackage.Pack(content), version = "1.2.9" })
    {
        // Also when a test starts no updater, which would see to it.
        Host.ended += AssetsUpdator.Forget;
        BasicPhone.Register();
        File.WriteAllBytes(Folders.package + "/updatehero1.png", new Picture(2, 2).ToPng());
        AssetBundleManager.s_IsLocalReviewing = false;
        LogHelpBase.bPrintT = true;
        first = new Mirror(served);
        second = new Mirror(served);
        AssetsUpdator.OnError = (code, message) => errorsShown.Add(code + " " + message);
        AssetsUpdator.OnCompleted = () => completed++;
        Packaged(new());
    }

    public override void Dispose()
    {
        string folder = Path.GetDirectoryName(Folders.install);
        AssetsUpdator.OnError = null;
        AssetsUpdator.OnCompleted = null;
        AssetsUpdator.OnDownload = null;
        // The client first: a request that is still under way must not meet a closed server.
        try { base.Dispose(); }
        finally
        {
            first.Dispose();
            second.Dispose();
            Directory.Delete(folder, true);
            Directory.Delete(served, true);
        }
    }

    protected string On(Mirror mirror, string path) => "http://127.0.0.1:" + mirror.port + "/" + path;

    /// <summary>The update file of the package, with these values changed or added.</summary>
    protected void Packaged(Dictionary<string, object> values)
    {
        var file = new Dictionary<string, object>
        {
            ["version"] = 1, ["update_url"] = On(first, "update.json"), ["update_urls"] = new[] { On(first, "update.json"), On(second, "update.json") },
            ["files_url"] = On(first, "resource/1/files.txt"), ["reviewing_version"] = -1, ["vision"] = "7",
        };
        foreach ((string key, object value) in values) file[key] = value;
        // With the mark that many editors put in front.
        File.WriteAllText(Package + "update.json", Json.Write(file), Encoding.UTF8);
    }

    /// <summary>Puts an update file and a bundle list of some version on the servers.</summary>
    protected void Publish(int version, Dictionary<string, object> values = null, string list = null)
    {
        string folder = served + "/resource/" + version;
        Directory.CreateDirectory(folder);
        File.WriteAllText(folder + "/files2.txt", list ?? List(("words/new.txt", 100)));
        var file = new Dictionary<string, object>
        {
            ["update_urls"] = new[] { On(first, "update.json"), On(second, "update.json") }, ["files_url"] = On(first, "resource/" + version + "/files.txt"),
        };
        foreach ((string key, object value) in values ?? new()) file[key] = value;
        File.WriteAllText(served + "/update.json", Json.Write(file));
    }

    protected static string List(params (string name, int size)[] bundles)
    {
        var list = new Dictionary<string, object>();
        foreach ((string name, int size) in bundles) list[name] = new[] { "current", "0123456789abcdef0123456789abcdef", size.ToString(), (size + 1).ToString(), "0" };
        return Json.Write(new Dictionary<string, object> { ["list"] = list });
    }

    protected AssetsUpdator Begin() => new GameObject("Updator").AddComponent<AssetsUpdator>();

    protected void Until(Func<bool> holds, string what, double speed = 1) => Assert.True(host.RunReal(holds, 60, speed), what + " did not come; errors: " + string.Join("\n", errors));

    protected void Update(double speed = 1)
    {
        Begin();
        Until(() => completed > 0, "completion", speed);
    }

    /// <summary>As if the client had ended and come back: only files and preferences stay.</summary>
    protected void EndClient()
    {
        // What is still under way comes to its end.
        for (int i = 0; i < 90; i++) { host.Step(1); System.Threading.Thread.Sleep(1); }
        DestroyNow(GameObject.Find("Updator"));
        AssetsUpdator.Forget();
        completed = 0;
        first.requests.Clear();
        second.requests.Clear();
    }

    protected void AnswerOfSdk(string text)
    {
        string file = served + "/answers.json";
        File.WriteAllText(file, Json.Write(new Dictionary<string, object> { ["com.korvath.support.KorvathSDKWrapper.extParams"] = new Dictionary<string, object> { ["returns"] = text } }));
        Phone.UseAnswers(file);
    }

    protected void Forgive(params string[] parts) => errors.RemoveAll(e => Array.Exists(parts, e.Contains));
}
