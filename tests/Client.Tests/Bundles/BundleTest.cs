using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Ostrel.Base;
using Packer;

namespace Client.Tests.Bundles;

/// <summary>A client with a small package of its own.</summary>
public abstract class BundleTest : ClientTest
{
    static readonly Dictionary<string, string> content = new()
    {
        ["settings.json"] = """{"bundle_pass_phrase": "Eighteen character"}""",
        ["groups.yaml"] = "luascript: [scripts/]",
        ["scripts/init.lua"] = "return 'first'",
        ["scripts/more.lua"] = "return 'second'",
        ["words/hello.txt"] = "Good morning",
        ["words/long.txt"] = string.Join(' ', Enumerable.Range(0, 20000)),
        ["parts/lamp.prefab"] = "name: Lamp",
        ["rooms/one.prefab"] = "name: One\ncomponents:\n  - type: Client.Tests.Bundles.Holder\n    part: parts/lamp.prefab",
        ["rooms/two.prefab"] = "name: Two\ncomponents:\n  - type: Client.Tests.Bundles.Holder\n    part: parts/lamp.prefab",
        ["rooms/cellar.scene"] = "objects:\n  - name: Cellar",
    };

    protected string install => Folders.install;
    protected string bundles => BaseLoader.GetStreamingAssetsPath();

    /// <param name="more">Further files of the package: path, text.</param>
    protected BundleTest(params (string path, string text)[] more) : this([.. more.Select(file => (file.path, Encoding.UTF8.GetBytes(file.text)))]) { }

    protected BundleTest((string path, byte[] bytes)[] more) : base(Pack(Directory.CreateTempSubdirectory("client-").FullName, more)) { }

    static string Pack(string folder, (string path, byte[] bytes)[] more)
    {
        foreach ((string path, byte[] bytes) in content.Select(file => (file.Key, Encoding.UTF8.GetBytes(file.Value))).Concat(more))
        {
            string file = folder + "/content/" + path;
            Directory.CreateDirectory(Path.GetDirectoryName(file));
            File.WriteAllBytes(file, bytes);
        }
        var packer = new ContentPacker(folder + "/content", folder + "/installed") { WithGenerated = false };
        Assert.True(packer.Pack(), string.Join("\n", packer.Faults));
        return folder + "/installed";
    }

    public override void Dispose()
    {
        string folder = Path.GetDirectoryName(install);
        base.Dispose();
        Directory.Delete(folder, true);
    }

    protected void Begin()
    {
        new GameObject("Loader").AddComponent<AssetLoader>();
        Until(() => AssetLoader.IsReady, "readiness");
    }

    protected T Load<T>(string bundle) where T : class
    {
        object found = null;
        bool answered = false;
        AssetLoader.LoadAssetAsync(bundle, "", asset => (found, answered) = (asset, true));
        Assert.False(answered);
        Until(() => answered, bundle);
        return Assert.IsAssignableFrom<T>(found);
    }
}
