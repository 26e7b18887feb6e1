/*
 * Prepares the packages that the interface tests share. The constructor registers a package list
 * and three contents with BundleLoader before the derived constructor or test runs, and nothing is
 * loaded until LoadPackage is called. Tests add templates and pictures to the contents through the
 * fields, and build those with Item and Element.
 */
using Engine.Testing;
using ZizedOzoziru.QoppCore;
using ZizedOzoziru.UiKit;

namespace YebCore.Tests.QoppCore;

/// <summary>A game that was handed three packages: A needs B and C, and B needs C. Each has the items that the test gives it.</summary>
public abstract class PackageTest : EngineTest
{
    /// <summary>
    /// Relations refer to pkgId, while the asset's path comes from publishName, so Common lies
    /// under c/c.asset. The unknown relation and the count of 7 must have no effect on loading.
    /// </summary>
    const string List = """
        {"itemList": [
          {"pkgId": "1", "pkgName": "A", "publishName": "a", "relations": ["2", "3", "unknown"], "refCount": 7},
          {"pkgId": "2", "pkgName": "B", "publishName": "b", "relations": ["3"]},
          {"pkgId": "3", "pkgName": "Common", "publishName": "c"}]}
        """;

    /// <summary>
    /// The registered objects themselves, so items added here before a package is loaded become
    /// part of it.
    /// </summary>
    protected readonly PackageContent a = new() { id = "1", package = "A" }, common = new() { id = "3", package = "Common" };

    protected PackageTest()
    {
        BundleLoader.AddLoadedObject("config/json/ui_packagedata.json", new TextAsset("list", System.Text.Encoding.UTF8.GetBytes(List)));
        BundleLoader.AddLoadedObject("assetbundle/ui/a/a.asset", a);
        BundleLoader.AddLoadedObject("assetbundle/ui/b/b.asset", new PackageContent { id = "2", package = "B" });
        BundleLoader.AddLoadedObject("assetbundle/ui/c/c.asset", common);
    }

    /// <summary>A template of a package.</summary>
    protected static GameObject Item(string address, float width, float height, params GameObject[] children)
    {
        GameObject item = Element(address, width, height, children);
        item.AddComponent<PackageItem>().address = address;
        return item;
    }

    protected static GameObject Element(string name, float width, float height, params GameObject[] children)
    {
        // Created with a Rectangle so that the transform can be cast and given a size.
        var element = new GameObject(name, typeof(Rectangle));
        ((Rectangle)element.transform).sizeDelta = new Vector2(width, height);
        foreach (GameObject child in children) child.transform.SetParent(element.transform, false);
        return element;
    }

    public override void Dispose()
    {
        // Packages are released while the root and the bundles still exist, and the host ends
        // last.
        ExUIPackage.ClearAllData();
        UiRoot.Reset();
        BundleLoader.Clear();
        base.Dispose();
    }
}
