/*
 * Gives bundle tests a client whose package holds a few texts, scripts, templates and a scene. A
 * derived class may add files through the constructor, calls Begin once to start the loader, and
 * then fetches assets with Load. Dispose removes the folders on disk.
 */
using System.IO;
using Ostrel.Base;

namespace Client.Tests.Bundles;

/// <summary>A client with a small package of its own.</summary>
public abstract class BundleTest : ClientTest
{
    /// <summary>
    /// The groups file gathers scripts/ into one bundle, luascript, while the tests ask for other
    /// files by their own path. Both rooms refer to the same lamp, which gives them a shared
    /// dependency.
    /// </summary>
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
    protected BundleTest(params (string path, string text)[] more) : this(SmallPackage.ToBytes(more)) { }

    protected BundleTest((string path, byte[] bytes)[] more) : base(SmallPackage.Pack([.. SmallPackage.ToBytes(content.Select(file => (file.Key, file.Value))), .. more])) { }

    public override void Dispose()
    {
        // The parent of the install folder goes with all it contains, but only after the base
        // class has shut down.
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
        // An answer must never come within the call itself, not even for a bundle that is already
        // loaded.
        Assert.False(answered);
        Until(() => answered, bundle);
        return Assert.IsAssignableFrom<T>(found);
    }
}
