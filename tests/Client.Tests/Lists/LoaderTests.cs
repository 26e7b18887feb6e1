/*
 * Checks that DynamicGameObjectLoader puts one copy of each named template below itself and that
 * Unload clears them, also when a template arrives late.
 */
using Client.Tests.Bundles;
using Ostrel.UI;

namespace Client.Tests.Lists;

public class LoaderTests : BundleTest
{
    /// <summary>
    /// Calls Unload again while the loader is destroying its copies, so Unload has to bear being
    /// entered twice.
    /// </summary>
    class Farewell : Component
    {
        public override void OnDestroy() => transform.parent.GetComponent<DynamicGameObjectLoader>().Unload();
    }

    [Fact]
    public void TemplatesOfBundlesStandBelowTheLoader()
    {
        Begin();
        var loader = new GameObject("Loader", typeof(DynamicGameObjectLoader)) { layer = 5 }.GetComponent<DynamicGameObjectLoader>();
        // The lamp is named twice and Load is called twice, yet two copies are expected.
        loader.abnames = ["parts/lamp.prefab", "rooms/one.prefab", "parts/lamp.prefab"];
        loader.flowParentLayer = true;
        int told = 0;
        loader.SetCallback((_, made) =>
        {
            told += made.layer;
            made.AddComponent<Farewell>();
        });
        loader.Load();
        loader.Load();
        Until(() => loader.gos.Count == 2, "both copies");
        host.Step(5);
        // Each copy has taken the loader's layer 5, so the callback adds up to 10.
        Assert.Equal((2, 10), (loader.transform.childCount, told));

        loader.Unload();
        Assert.Equal(0, loader.transform.childCount);
        loader.abnames = ["rooms/two.prefab"];
        loader.Load();
        // Comes before the template has loaded; the late arrival is only reported.
        loader.Unload();
        Until(() => errors.Count > 0, "the late template");
        Expect("异步ab资源卸载！res=rooms/two.prefab");
    }
}
