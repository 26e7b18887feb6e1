/*
 * Checks the arithmetic of rectangles: anchors, pivots, stretching, copying and canvas scaling.
 * Most expected numbers follow from a canvas of 1080x1920 whose centre, 540,960, is where children
 * are anchored unless a test says otherwise. Apart from the scaler test no step is made, so a
 * write to a rectangle must show in the next read.
 */
namespace Engine.Tests;

public class RectangleTests : InterfaceTest
{
    [Fact]
    public void AnchoredAndLocalPositionAgreeWhateverIsWrittenLast()
    {
        Rectangle panel = Add<Rectangle>("panel", canvas, 0, 0, 400, 200), corner = Add<Rectangle>("corner", panel, 0, 0, 50, 50);
        corner.anchorMin = corner.anchorMax = new Vector2(1, 1);
        corner.anchoredPosition = new Vector2(-10, -20);
        // The anchor, the panel's upper right corner, lies at 200,100 from its centre; adding
        // -10,-20 gives 190,80.
        Assert.Equal(new Vector3(190, 80, 0), corner.localPosition);
        Assert.Equal(new Vector3(540 + 190, 960 + 80, 0), corner.position);

        panel.sizeDelta = new Vector2(600, 200);
        // The wider panel moves the anchor to 300,100, and the anchored position stays.
        Assert.Equal(new Vector3(290, 80, 0), corner.localPosition);
        corner.localPosition = Vector3.zero;
        Assert.Equal(new Vector2(-300, -100), corner.anchoredPosition);

        // The anchored position stays when the pivot changes, so the rectangle moves.
        corner.pivot = Vector2.zero;
        Assert.Equal(new Vector2(-300, -100), corner.anchoredPosition);
        Assert.Equal(new Rect(0, 0, 50, 50), corner.rect);

        // Without a second argument the place in the world is kept; with false, below, the
        // anchored position is kept and the object may move.
        corner.SetParent(canvas.transform);
        Assert.Equal(new Vector3(540, 960, 0), corner.position);
        corner.SetParent(panel, false);
        Assert.Equal(corner.localPosition, new Vector3(300, 100, 0) + corner.anchoredPosition3D);
    }

    [Fact]
    public void StretchedRectanglesFollowTheirParentAndTellTheirSize()
    {
        Rectangle panel = Add<Rectangle>("panel", canvas, 0, 0, 400, 200), inner = Add<Rectangle>("inner", panel);
        var teller = inner.gameObject.AddComponent<SizeTeller>();
        inner.Stretch(10);
        Assert.Equal(new Rect(-190, -90, 380, 180), inner.rect);
        panel.SetSize(0, 500);
        // SetSize changes the width alone, so the stretched child becomes 500 - 2 * 10 wide and
        // keeps its height.
        Assert.Equal(480, inner.rect.width);
        Assert.Equal(new Vector2(480, 180), teller.last);
        int calls = teller.calls;
        panel.anchoredPosition += new Vector2(5, 5);
        // Moving the parent changes no size, so nothing may be told.
        Assert.Equal(calls, teller.calls);

        inner.offsetMin = new Vector2(100, 0);
        inner.offsetMax = new Vector2(-50, 0);
        // The offsets count from the panel's edges: 500 - 100 - 50 = 350 wide. Its sides lie at
        // -250 + 100 = -150 and 250 - 50 = 200.
        Assert.Equal(new Vector2(350, 200), inner.rect.size);
        Span<Vector3> corners = stackalloc Vector3[4];
        inner.GetWorldCorners(corners);
        Assert.Equal(panel.position + new Vector3(-150, -100), corners[0]);
        Assert.Equal(panel.position + new Vector3(200, 100), corners[2]);

        // What is drawn counts from the pivot.
        calls = teller.calls;
        inner.pivot = Vector2.zero;
        Assert.Equal(calls + 1, teller.calls);
    }

    public class SizeTeller : Component
    {
        public Vector2 last;
        public int calls;
        public override void OnRectangleChanged() { last = ((Rectangle)transform).rect.size; calls++; }
    }

    [Fact]
    public void CopiesAndReplacedTransformsKeepTheirPlace()
    {
        Rectangle panel = Add<Rectangle>("panel", canvas, 30, 40, 400, 200), inner = Add<Rectangle>("inner", panel);
        inner.Stretch(10);
        Rectangle copy = Copy(panel, canvas.transform);
        Assert.Equal(panel.position, copy.position);
        Assert.Equal(new Vector2(380, 180), ((Rectangle)copy.GetChild(0)).rect.size);

        var plain = new GameObject("plain");
        plain.transform.SetParent(canvas.transform, false);
        plain.transform.localPosition = new Vector3(7, 8, 9);
        // An Image needs a Rectangle, so the plain transform is replaced; plain.transform must be
        // read anew afterwards.
        plain.AddComponent<Image>();
        Assert.Equal(new Vector3(7, 8, 9), plain.transform.localPosition);
        Assert.Equal(new Vector2(7, 8), ((Rectangle)plain.transform).anchoredPosition);
    }

    /// <summary>
    /// The screen is 2 times the reference width and 4 times its height. Match blends the two as
    /// powers, so 0.5 gives the square root of 2 * 4, about 2.828; Expand takes the smaller. The
    /// height is 1920 divided by the factor.
    /// </summary>
    [Theory]
    [InlineData(CanvasScaler.Mode.Match, 0, 2, 960)]
    [InlineData(CanvasScaler.Mode.Match, 1, 4, 480)]
    [InlineData(CanvasScaler.Mode.Match, 0.5f, 2.828427f, 678.8f)]
    [InlineData(CanvasScaler.Mode.Expand, 0, 2, 960)]
    [InlineData(CanvasScaler.Mode.ConstantPixels, 0, 3, 640)]
    public void ScalersFitTheReferenceSize(CanvasScaler.Mode mode, float match, float factor, float height)
    {
        var scaler = canvas.gameObject.AddComponent<CanvasScaler>();
        scaler.referenceSize = new Vector2(540, 480);
        (scaler.mode, scaler.match, scaler.pixels) = (mode, match, 3);
        host.Step();
        Assert.Equal(factor, canvas.scaleFactor, 4);
        Assert.Equal(height, canvas.rectangle.rect.height, 1);
        Span<Vector3> corners = stackalloc Vector3[4];
        canvas.rectangle.GetWorldCorners(corners);
        // Whatever the factor, the scaled canvas must still cover the screen exactly in world
        // units.
        Assert.True((corners[0] - Vector3.zero).magnitude < 0.01f && (corners[2] - new Vector3(1080, 1920)).magnitude < 0.01f);
    }
}
