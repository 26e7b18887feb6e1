/*
 * Checks that scripts can load an asset and unload a scene through MiniSceneManager, reporting
 * through a log function that fills heard.
 */
using Client.Tests.Bundles;

namespace Client.Tests.Games;

public class MiniSceneManagerTests : BundleTest
{
    [Fact]
    public void Scripts_load_an_asset_and_unload_a_scene()
    {
        Begin();
        var heard = new List<string>();
        using var scripts = new ScriptRuntime();
        scripts.SetGlobal("log", s => { heard.Add(s.Read<string>(1)); return 0; });

        scripts.Run("Native.MiniSceneManager.LoadAssetAsync('parts/lamp.prefab', '', function(asset) log(asset.name) end)");
        Until(() => heard.Count > 0);

        // The scene is loaded by the client's loader, so the script unloads one it did not load
        // itself.
        Ostrel.Base.AssetLoader.LoadLevelAsync("rooms/cellar.scene", "cellar", true, () => heard.Add("loaded"));
        Until(() => heard.Count > 1);
        scripts.Run("Native.MiniSceneManager.UnLoadLevelAsync('cellar', function(name) log(name .. ' ' .. tostring(Native.Engine.Scenes.Get(name))) end)");
        host.Step(5);
        // "cellar nil" shows that the scene was already gone when the callback ran.
        Assert.Equal(["Lamp", "loaded", "cellar nil"], heard);
    }
}
