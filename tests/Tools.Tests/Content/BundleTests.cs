/*
 * Packs sample files into a bundle and checks what a running host makes of them: how assets are
 * found, what unloading destroys, what counts as unused, and how resources and package files are
 * read. Each test gets its own packed folder, made before the host starts, and its own open
 * bundle. Logged errors matter too, because the base class fails a test that leaves any behind.
 */
using System.IO;
using System.Runtime.CompilerServices;
using Engine.Testing;
using Sample;
using Tools.Tests.Packer;

namespace Tools.Tests.Content;

public sealed class BundleTests : EngineTest
{
    static PackedFolder Packed()
    {
        var folder = SampleContent.Write(new PackedFolder());
        folder.Write("groups.yaml", "all: [sample/]");
        folder.Write("sample/ball.txt", "a text beside the template");
        // Cuts the picture of 2 by 2 pixels into a left and a right half, each one pixel wide, so
        // one file yields two sprites.
        folder.Write("sample/picture.png.yaml", "sprites: [{name: left, rect: [0, 0, 1, 2]}, {name: right, rect: [1, 0, 1, 2]}]");
        File.WriteAllBytes(folder.content + "/sample/picture.png", new Picture(2, 2).ToPng());
        folder.Write("resources/Conf/Rules.json", "{}");
        folder.Pack();
        return folder;
    }

    readonly PackedFolder folder;
    readonly Bundle bundle;

    public BundleTests() : this(Packed()) { }

    BundleTests(PackedFolder folder) : base(new HostOptions { installFolder = folder.install })
    {
        this.folder = folder;
        bundle = Bundle.Open(folder.BundleFile("all"));
    }

    public override void Dispose()
    {
        // The host stops first, since it works on the folder that is removed next.
        base.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void Assets_are_found_by_path_file_name_and_name()
    {
        var ball = bundle.Load<GameObject>("sample/ball.prefab");
        // Upper and lower case make no difference, and path, file name and bare name lead to the
        // same object.
        Assert.All(new[] { "Sample/Ball.PREFAB", "ball.prefab", "BALL" }, name => Assert.Same(ball, bundle.Load<GameObject>(name)));
        // The template and the text are both called ball, so the type asked for decides which one
        // comes.
        Assert.Equal("a text beside the template", bundle.Load<TextAsset>("ball").text);
        Assert.Equal("sample/balance.asset", bundle.assetNames[0]);
        Assert.Equal(["left", "right"], bundle.LoadAll<Sprite>().Select(s => s.name));
        Assert.Equal(2, bundle.LoadAll<GameObject>().Length);

        // Even for an asset that is loaded already, the answer comes with the next frame and not
        // at once.
        AssetRequest later = bundle.LoadLater("ball", typeof(GameObject));
        Assert.False(later.isDone);
        host.Step();
        Assert.Same(ball, later.asset);

        // Asked for twice but logged once: Expect takes out a single error, and a second one would
        // fail the test when it is disposed.
        Assert.Null(bundle.Load<GameObject>("bull"));
        Assert.Null(bundle.Load<GameObject>("bull"));
        Expect("has no GameObject 'bull'");
    }

    [Fact]
    public void Unloading_with_the_assets_ends_templates_and_data_and_leaves_pictures()
    {
        var template = bundle.Load<GameObject>("level");
        var balance = bundle.Load<Balance>("balance");
        var picture = bundle.Load<Texture>("picture");
        GameObject copy = Copy(template);
        // The copied object still points to the loaded data and sees the change. A copy of the
        // data itself starts with the changed value.
        balance.lives = 1;
        Assert.Equal(1, copy.GetComponent<Gate>().balance.lives);
        Assert.Equal(1, Copy(balance).lives);

        bundle.Unload(true);
        // Destroyed engine objects compare equal to null although these variables still hold
        // references.
        Assert.True(template == null && balance == null && bundle == null);
        // The copy outlives its template, but the data it pointed to is gone.
        Assert.True(picture != null && copy != null && copy.GetComponent<Gate>().balance == null);
        // The change to 1 was made in memory only, so opening the bundle again brings back the
        // packed 5.
        Assert.Equal(5, Bundle.Open(folder.BundleFile("all")).Load<Balance>("balance").lives);
    }

    [Fact]
    public void Unused_assets_are_forgotten_and_used_ones_stay_the_same()
    {
        var used = bundle.Load<Sprite>("picture");
        // Only a weak reference is kept here, while the sprite stays in a local variable that is
        // used again below. That is the difference the clean-up has to notice.
        WeakReference unused = LoadUnused();
        EngineRequest request = Bundles.FreeUnused();
        host.Step();
        Assert.True(request.isDone && !unused.IsAlive);
        Assert.Same(used, bundle.Load<Sprite>("picture"));
    }

    /// <summary>
    /// Must not be inlined: the loaded asset could otherwise linger in the test's own stack frame,
    /// and the weak reference would stay alive.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference LoadUnused() => new(bundle.Load<TextAsset>("words.de"));

    [Fact]
    public void Resources_and_package_files_are_there_without_opening_anything()
    {
        Assert.Equal("{}", Resources.Load<TextAsset>("conf/rules").text);
        Assert.Null(Resources.Load("conf/none"));
        string list = "AssetBundles/" + PackageFiles.platformFolder + "/files.txt";
        Assert.Equal(PackageFiles.Length(list), PackageFiles.Read(list).Length);
        // A missing file has the length -1, while a path that climbs out of the package is refused
        // with an exception.
        Assert.Equal(-1, PackageFiles.Length("none"));
        Assert.Throws<ArgumentException>(() => PackageFiles.Length("../../packed.json"));
    }

    [Fact]
    public void A_game_unloads_only_the_bundles_it_opened()
    {
        var game = new PlayScope("game");
        game.Begin();
        // The second bundle is opened inside the game's scope and the first one outside it.
        // Unloading all from within the scope must therefore leave the test's own bundle as the
        // only one.
        game.Run(() =>
        {
            Bundle.Open(folder.BundleFile("scenes/play.scene"));
            Bundles.UnloadAll(true);
        });
        Assert.Equal([bundle], Bundles.all);
        game.End();
    }
}
