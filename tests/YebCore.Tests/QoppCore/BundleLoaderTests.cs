/*
 * Checks that BundleLoader finds the assets handed to it beforehand. The table pairs the full name
 * under which an asset is registered with the call that should find it: first nothing is there,
 * then each call must return its own asset. BundleLoader keeps its assets in static state, so
 * Dispose clears it for the next test.
 */
using Engine.Testing;
using ZizedOzoziru.QoppCore;

namespace YebCore.Tests.QoppCore;

public class BundleLoaderTests : EngineTest
{
    public override void Dispose()
    {
        BundleLoader.Clear();
        base.Dispose();
    }

    [Fact]
    public void What_the_client_handed_over_is_found_by_kind_and_name()
    {
        var said = new List<string>();
        Log.received += (message, _, _) => said.Add(message);
        var (text, clip, template) = (new TextAsset("level", []), new SoundClip(new short[8], 1, 8000), new GameObject("knife"));
        (string name, EngineObject asset, Func<EngineObject> find)[] cases =
        [
            ("release/json/level.json", text, () => BundleLoader.LoadStaticJson("level")),
            ("config/battle/battle_1.json", text, () => BundleLoader.LoadBattleConfig("battle_1.json")),
            ("assetbundle/audio/bgm.mp3", clip, () => BundleLoader.LoadAudioClip("Audio/bgm")),
            ("assetbundle/audio/nijia1.wav", clip, () => BundleLoader.LoadAudioClip("Audio/nijia1")),
            ("assetbundle/Battle/knife.prefab", template, () => BundleLoader.LoadBattle("Battle/Knife")),
            ("assetbundle/ui/res/atlas0.png", text, () => BundleLoader.LoadUI("Res/atlas0!a.png")),
        ];
        Assert.All(cases, one => Assert.Null(one.find()));
        foreach (var one in cases) BundleLoader.AddLoadedObject(one.name, one.asset);
        // A second asset under a taken name is ignored; the lookup below must still return the
        // first.
        BundleLoader.AddLoadedObject(cases[0].name, new TextAsset("later", []));
        // Drops what the failed lookups logged, so that the check below covers the successful
        // ones.
        said.Clear();
        Assert.All(cases, one => Assert.Same(one.asset, one.find()));
        Assert.Null(BundleLoader.Load(BundleLoader.FullPath(cases[0].name)));
        Assert.Empty(said);

        Assert.Null(BundleLoader.LoadBattleAndInstantiate("spoon"));
        Assert.Equal(["not use cache riveradazo/zededevoruzid/prefab/assetbundle/spoon.prefab", "LoadBattleAndInstantiate spoon"], said);
    }
}
