/*
 * Checks canvases that hang in the view of a camera or stand in the world, and who gets a click
 * when they compete with the overlay canvas and with colliders. The constructor makes the main
 * camera and MakeBefore ties a canvas to it; the overlay canvas, the pointer and the journal read
 * by Heard come from the base class. Pointer places are offsets from the middle of a 1080 by 1920
 * screen, so (0, 0) is pixel (540, 960).
 */
namespace Engine.Tests;

public class CameraCanvasTests : PointerTest
{
    readonly Camera camera;

    public CameraCanvasTests() => camera = new GameObject("Camera") { tag = "MainCamera" }.AddComponent<Camera>();

    Canvas MakeBefore(Camera camera)
    {
        var made = new GameObject("Before camera", typeof(Canvas), typeof(CanvasRaycaster)).GetComponent<Canvas>();
        made.mode = CanvasMode.Camera;
        made.worldCamera = camera;
        return made;
    }

    /// <summary>
    /// Projects two opposite corners of the canvas back to the screen. They must land on (0, 0) and
    /// (1080, 1920) at the expected depth, which shows that place, rotation and size all follow the
    /// tilted camera.
    /// </summary>
    [Theory]
    [InlineData(false, 10, 10)]
    [InlineData(true, 10, 10)]
    // Below the near plane counts as just beyond it.
    [InlineData(false, 0, 0.3f)]
    public void ACameraCanvasFillsTheView(bool orthographic, float distance, float depth)
    {
        camera.orthographic = orthographic;
        camera.transform.SetPose(new Vector3(3, 4, 5), Rotation.Euler(10, 20, 30));
        Canvas before = MakeBefore(camera);
        before.planeDistance = distance;
        Span<Vector3> corners = stackalloc Vector3[4];
        before.rectangle.GetWorldCorners(corners);
        Vector3 low = camera.WorldToScreenPoint(corners[0]), high = camera.WorldToScreenPoint(corners[2]);
        Assert.True((low - new Vector3(0, 0, depth)).magnitude < 0.05f && (high - new Vector3(1080, 1920, depth)).magnitude < 0.05f, low + " " + high);
        Assert.Equal(new Vector2(1080, 1920), before.rectangle.rect.size);
        // Without its camera the canvas falls back to an overlay and is centred in screen pixels,
        // half of 1080 and half of 1920.
        before.worldCamera = null;
        Assert.True(before.isOverlay);
        Assert.Equal(new Vector3(540, 960, 0), before.transform.position);
    }

    [Fact]
    public void AThingInTheWorldIsSeenOnEveryCanvas()
    {
        camera.transform.SetPose(new Vector3(3, 4, 5), Rotation.Euler(10, 20, 30));
        // Pixel (640, 1260) lies 100 right of and 300 above the middle, so both kinds of canvas
        // must answer (100, 300).
        var thing = camera.ScreenToWorldPoint(new Vector3(640, 1260, 20));
        Vector2 before = MakeBefore(camera).rectangle.SeenAt(thing, camera, camera), over = canvas.rectangle.SeenAt(thing, camera);
        Assert.True((before - new Vector2(100, 300)).magnitude < 0.1f && (over - new Vector2(100, 300)).magnitude < 0.1f, before + " " + over);
    }

    public class BoxTeller : Teller
    {
        public override void OnMouseDown() => Tell("mouse");
        public override void OnPointerClick(PointerEvent e) => Tell("click");
    }

    /// <summary>
    /// Takes away the topmost receiver step by step. The box hears OnMouseDown each time, even
    /// under an interface element, while the click goes only to what is on top.
    /// </summary>
    [Fact]
    public void AClickReachesTheTopmostOfPanelCanvasAndBox()
    {
        camera.gameObject.AddComponent<ColliderRaycaster>();
        var box = new GameObject("box", typeof(BoxCollider), typeof(BoxTeller));
        box.transform.position = new Vector3(0, 0, 20);
        Canvas middle = MakeBefore(camera);
        Image sheet = Add<Image>("sheet", middle, 0, 0, 600, 600), panel = Add<Image>("panel", canvas, 0, 0, 500, 500);
        sheet.gameObject.AddComponent<ClickTeller>();
        panel.gameObject.AddComponent<ClickTeller>();
        var group = panel.gameObject.AddComponent<CanvasGroup>();
        host.Step(2);
        Click(0, 0);
        Assert.Equal("box.mouse panel.click1", Heard());
        group.blocksRaycasts = false;
        Click(0, 0);
        Assert.Equal("box.mouse sheet.click1", Heard());
        Assert.True(events.IsPointerOver());
        sheet.gameObject.SetActive(false);
        Click(0, 0);
        Assert.Equal("box.mouse box.click", Heard());
        Assert.False(events.IsPointerOver());

        var flat = new GameObject("flat", typeof(BoxCollider2D), typeof(ClickTeller));
        flat.transform.position = new Vector3(0, 0, 10);
        host.Step();
        // The flat collider at depth 10 stands before the box at depth 20. EndsWith leaves open
        // what else is told before its click.
        Click(0, 0);
        Assert.EndsWith("flat.click1", Heard());
    }

    [Fact]
    public void WorldCanvasesAreHitNearestFirst()
    {
        // Made with the farther canvas first, so that the order of creation cannot pass for the
        // order by distance.
        Canvas[] made = new[] { 5f, 3f }.Select(z =>
        {
            var world = new GameObject("at " + z, typeof(Canvas), typeof(CanvasRaycaster)).GetComponent<Canvas>();
            world.mode = CanvasMode.World;
            world.transform.position = new Vector3(0, 0, z);
            world.transform.localScale = Vector3.one * 0.01f;
            Add<Image>("image", world);
            return world;
        }).ToArray();
        host.Step();
        var found = new List<PointerHit>();
        events.RaycastAll(new PointerEvent { position = new Vector2(540, 960) }, found);
        Assert.Equal([made[1], made[0]], found.Select(hit => hit.gameObject.GetComponentInParent<Canvas>()));
        Assert.Equal(3, found[0].worldPosition.z, 3);
        // A sorting layer outranks distance: the canvas at 5 now comes before the one at 3.
        made[0].sortingLayerName = "Popups";
        events.RaycastAll(new PointerEvent { position = new Vector2(540, 960) }, found);
        Assert.Equal(5, found[0].worldPosition.z, 3);
    }
}
