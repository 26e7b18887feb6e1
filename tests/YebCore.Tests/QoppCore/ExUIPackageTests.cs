/*
 * Checks the loading of interface packages with those they depend on, and the pictures they share.
 * A package remains while it is loaded itself or needed by a loaded one, and is dropped some
 * seconds after the last use ends. The tests read this from Loaded, which joins the ids of the
 * packages present, so "23" means B and Common.
 */
using ZizedOzoziru.QoppCore;
using ZizedOzoziru.UiKit;

namespace YebCore.Tests.QoppCore;

public class ExUIPackageTests : PackageTest
{
    static string Loaded => string.Concat(new[] { "1", "2", "3" }.Where(UiPackage.Has));

    [Fact]
    public void A_package_stays_with_all_that_it_needs_until_nobody_needs_it()
    {
        ExUIPackage.LoadPackage("none");
        Assert.Equal("", Loaded);
        ExUIPackage.LoadPackage("A");
        ExUIPackage.LoadPackage("A");
        // Two loads and one unload leave one use, so nothing may go, even after 310 frames or 5.17
        // s.
        ExUIPackage.UnloadPackage("A");
        host.Step(310);
        Assert.Equal("123", Loaded);

        // Common now has a use of its own and must outlive A, while B is needed through A alone.
        ExUIPackage.LoadPackage("Common");
        ExUIPackage.UnloadPackage("A");
        // 240 frames are 4 s, still within the delay; 70 more make 5.17 s.
        host.Step(240);
        Assert.Equal("123", Loaded);
        host.Step(70);
        Assert.Equal("3", Loaded);

        ExUIPackage.ClearAllData();
        ExUIPackage.LoadPackage("B");
        Assert.Equal("23", Loaded);
    }

    [Fact]
    public void Missing_packages_and_separate_opacities_are_not_loaded()
    {
        BundleLoader.LoadedObject.Remove(BundleLoader.FullPath("assetbundle/ui/b/b.asset"));
        ExUIPackage.LoadPackage("B");
        Expect("There is no interface package b/b.asset");
        // Common was loaded as B's dependency and stays although B itself failed.
        Assert.Equal("3", Loaded);

        Assert.Null(ExUIPackage.LoadResource("c/c!a", ".asset", typeof(PackageContent), out _));
        Assert.Same(common, ExUIPackage.LoadResource("C/c", ".asset", typeof(PackageContent), out _));
    }

    [Fact]
    public void Pictures_have_addresses_and_are_shared()
    {
        var coin = new Sprite(new Picture(4, 4), new Rect(0, 0, 4, 4), Vector2.zero) { name = "coin" };
        common.pictures.Add(coin);
        GameObject slot = Element("slot", 10, 10);
        slot.AddComponent<PictureSlot>().url = "ui://Common/coin";
        a.items.Add(Item("ui://A/Row", 100, 100, slot, Copy(slot)));
        ExUIPackage.LoadPackage("A");
        var row = (UiGroup)UiPackage.CreateObject("A", "Row");
        var (first, second) = ((ExLoader)row.children[0], (ExLoader)row.children[1]);
        Assert.Same(coin, first.Get<Image>().sprite);

        UiKitTextureManager pictures = UiKitTextureManager.Instance;
        UiTexture knife = pictures._tPool["knife"] = new UiTexture(coin);
        first.url = second.url = "tex://knife";
        // Both loaders hold the texture, and each counts as one reference.
        Assert.Equal(2, knife.refCount);
        first.url = "tex://";
        Expect("can not find : tex://");
        Assert.False(first.Get<Image>().enabled);
        // The second loader still shows the knife, so clearing memory must spare it. Disposing of
        // the row ends that use.
        MemoryUtil.ClearMemory();
        Assert.Same(knife, pictures.GetNTexture("knife"));
        row.Dispose();
        pictures.RemoveUnusedTexture();
        Assert.Null(pictures.GetNTexture("knife"));
    }
}
