/*
 * Checks which stencil states and clip rectangles masks give to the images below them. The tests
 * build nested images, step the host so that masks and materials are brought up to date, and then
 * read either an image's drawnMaterial or the list from Drawn. The order of that list matters,
 * because a mask is drawn once before its children to mark its bits and once after them to clear
 * them.
 */
namespace Engine.Tests;

public class MaskTests : InterfaceTest
{
    static string States(Material m) => string.Join(" ", new[] { "_Stencil", "_StencilReadMask", "_StencilWriteMask", "_StencilComp", "_StencilOp" }
        .Select(name => m.GetInt(name)));

    [Fact]
    public void NestedMasksMarkAndClearTheirBits()
    {
        Image outer = Add<Image>("outer", canvas), inner = Add<Image>("inner", outer), leaf = Add<Image>("leaf", inner), beside = Add<Image>("beside", outer);
        Image free = Add<Image>("free", canvas);
        outer.gameObject.AddComponent<Mask>();
        inner.gameObject.AddComponent<Mask>();
        host.Step();
        // reference, read mask, write mask, comparison (3 equal, 8 always), operation (0 keep, 1 zero, 2 replace)
        Assert.Equal(
        [
            "1 0 1 8 2", // outer marks bit 0
            "3 1 2 3 2", // inner marks bit 1 inside it
            "3 3 0 3 0", // leaf shows inside both
            "3 1 2 3 1", // inner's mark goes
            "1 1 0 3 0", // beside
            "1 0 1 8 1", // outer's mark goes
            "0 255 255 8 0",
        ], Drawn().Select(item => States(item.material)));

        // The masked material is shared and follows its base.
        Graphic.defaultMaterial.SetFloat("_Test", 5);
        host.Step();
        Assert.Equal(5, leaf.drawnMaterial.GetFloat("_Test"));

        inner.GetComponent<Mask>().enabled = false;
        leaf.maskable = false;
        host.Step();
        Assert.Equal(["1 0 1 8 2", "1 1 0 3 0", "0 255 255 8 0", "1 1 0 3 0", "1 0 1 8 1", "0 255 255 8 0"], Drawn().Select(item => States(item.material)));
        // Images at the same mask depth share one material, so equal states alone would not be
        // enough here.
        Assert.Same(inner.drawnMaterial, beside.drawnMaterial);
        Destroy(outer.gameObject);
        host.Step();
        // Masked materials must be given back once no graphic uses them.
        Assert.Equal(0, StencilMaterials.count);
        // Single fails unless exactly one item is left; the mesh then shows that it is the free
        // image.
        Assert.Same(free, Drawn().Single().mesh == free.drawnMesh ? free : null);
    }

    [Fact]
    public void ACanvasThatSortsAloneStandsOutsideTheMasksAbove()
    {
        Image mask = Add<Image>("mask", canvas);
        mask.gameObject.AddComponent<Mask>();
        var nested = Add<Canvas>("nested", mask);
        Image leaf = Add<Image>("leaf", nested);
        host.Step();
        Assert.Equal("1 1 0 3 0", States(leaf.drawnMaterial));
        nested.overrideSorting = true;
        host.Step();
        // Sorting by itself takes the canvas out of the mask, so the leaf uses the plain default
        // material again.
        Assert.Same(Graphic.defaultMaterial, leaf.drawnMaterial);
    }

    [Fact]
    public void RectangleMasksCutAndCull()
    {
        Rectangle view = Add<Rectangle>("view", canvas, 0, 0, 200, 200), content = Add<Rectangle>("content", view, 0, 0, 200, 1000);
        view.gameObject.AddComponent<RectangleMask>();
        Image near = Add<Image>("near", content, 0, 80), far = Add<Image>("far", content, 0, 300);
        host.Step();
        Assert.False(near.culled);
        Assert.True(far.culled);
        // The view is 200 wide and high around the canvas centre at 540,960, so its corner lies at
        // 440,860.
        Assert.Equal(new Rect(440, 860, 200, 200), Drawn().Single().clip);
        // Near moves from 80 to -220 and far from 300 to 0, while the view reaches from -100 to
        // 100.
        content.anchoredPosition = new Vector2(0, -300);
        host.Step();
        Assert.True(near.culled);
        Assert.False(far.culled);
        view.GetComponent<RectangleMask>().enabled = false;
        host.Step();
        Assert.Equal(2, Drawn().Count);
        Assert.Equal(default, Drawn()[0].clip);
    }
}
