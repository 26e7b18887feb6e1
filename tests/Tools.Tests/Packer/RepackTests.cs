/*
 * Packs the same folder several times and checks how much is written, then reads the manifest and
 * the file list against the bundles on disk. Each packing compares with what the one before it
 * left, so the order of the changes matters to the counts.
 */
using System.IO;
using System.Text.Json;
using Engine.Testing;

namespace Tools.Tests.Packer;

public sealed class RepackTests : EngineTest
{
    readonly PackedFolder folder = SampleContent.Write(new PackedFolder());

    public override void Dispose()
    {
        base.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void Only_what_changed_and_what_depends_on_it_is_packed_again()
    {
        // Twenty more levels make it plain in the counts when too much is packed again.
        for (int i = 0; i < 20; i++) folder.Write("many/" + i + ".prefab", SampleContent.Level);
        folder.Pack();
        Assert.Equal(0, folder.Pack().Written);

        // Besides the manifest.
        folder.Write("many/5.prefab", SampleContent.Level.Replace("speed: 2.5", "speed: 3"));
        Assert.Equal(2, folder.Pack().Written);
        // All levels refer to it, and say the same as before.
        folder.Write("sample/Words.de.txt", "Wort");
        Assert.Equal(2, folder.Pack().Written);

        // Only the name changes; the id skin is in small letters and stays, so the levels'
        // references to it still hold.
        folder.Write("sample/ball.prefab", SampleContent.Ball.Replace("Skin", "Coat"));
        folder.Pack();
        // This host is given no install folder, so the bundles that the level needs are opened by
        // hand before it is loaded.
        foreach (string needed in new[] { "ball.prefab", "words.de.txt", "swing.anim", "hard.asset", "balance.asset" }) Bundle.Open(folder.BundleFile("sample/" + needed));
        // The level's own text did not change, yet it must show the new name from the ball nested
        // in it.
        Assert.Equal("Coat", Bundle.Open(folder.BundleFile("many/5.prefab")).Load<GameObject>("5").transform.Find("Ball").GetChild(0).name);

        File.Delete(folder.content + "/many/5.prefab");
        folder.Pack();
        Assert.False(File.Exists(folder.BundleFile("many/5.prefab")));
    }

    [Fact]
    public void Groups_share_a_bundle_and_the_lists_describe_every_file()
    {
        // An entry ending in a slash takes in the folder. The other names Words.de.txt in small
        // letters.
        folder.Write("groups.yaml", "words: [sample/words.de.txt, lang/]\n");
        folder.Write("lang/a.lua.txt", "return 1");
        folder.Pack();
        Assert.Equal(["sample/words.de.txt", "lang/a.lua.txt"], Bundle.Open(folder.BundleFile("words")).assetNames);

        var manifest = (BundleManifest)Bundle.Open(folder.BundleFile(PackageFiles.platformFolder)).mainAsset;
        // The two balances refer to each other, but a bundle is not listed among its own
        // dependencies.
        Assert.Equal(["sample/hard.asset"], manifest.GetAllDependencies("sample/balance.asset"));
        // The level reaches hard.asset only by way of balance.asset, and the words file appears as
        // its group's bundle.
        Assert.Equal(["sample/balance.asset", "sample/ball.prefab", "sample/hard.asset", "sample/swing.anim", "words"], manifest.GetAllDependencies("sample/level.prefab").Order());

        using JsonDocument list = JsonDocument.Parse(File.ReadAllText(folder.BundleFile("files.txt")));
        Dictionary<string, string[]> entries = list.RootElement.GetProperty("list").Deserialize<Dictionary<string, string[]>>();
        Assert.Equal(manifest.GetAllAssetBundles().Append(PackageFiles.platformFolder).Order(), entries.Keys.Order());
        foreach ((string name, string[] entry) in entries)
        {
            byte[] bytes = File.ReadAllBytes(folder.BundleFile(name));
            Assert.Equal((bytes.Length.ToString(), Crc32.Of(bytes).ToString()), (entry[2], entry[3]));
            // Entry 1 is the hash, 2 the length and 3 the checksum. The manifest does not list its
            // own bundle, so there is no hash to compare.
            if (name != PackageFiles.platformFolder) Assert.Equal(entry[1], manifest.GetAssetBundleHash(name).ToString());
        }
    }
}
