/*
 * Covers how a camera maps points, which things it draws, the order in which its hooks and image
 * effects run, and how pictures store their pixels. Watcher and Tint write what happens to them
 * into one shared log, and the tests compare that log with the expected order.
 */
using Engine.Testing;

namespace Engine.Tests;

public class CameraTests : EngineTest
{
    /// <summary>
    /// Static so that components can reach it without a reference to the test. The constructor,
    /// which runs before each test, empties it.
    /// </summary>
    static readonly List<string> log = new();

    sealed class Watcher : Component
    {
        public override void OnBecameVisible() => log.Add("seen");
        public override void OnBecameInvisible() => log.Add("unseen");
        public override void OnPreCull() => log.Add("cull");
        public override void OnPreRender() => log.Add("before");
        public override void OnPostRender() => log.Add("after");
        public override void OnRenderObject() => log.Add("object");
    }

    sealed class Tint : Component
    {
        public bool writes;
        public override void OnRenderImage(RenderTarget source, RenderTarget destination)
        {
            // A null destination stands for the screen.
            log.Add(name + " " + source.width + " " + (destination is null ? "screen" : "target"));
            if (writes) Drawing.Blit(source, destination);
        }
    }

    public CameraTests() => log.Clear();

    static Camera Make(string name = "camera", float z = -10)
    {
        var camera = new GameObject(name).AddComponent<Camera>();
        camera.transform.position = new Vector3(1, 2, z);
        return camera;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Screen_points_go_there_and_back(bool orthographic)
    {
        Camera camera = Make();
        camera.orthographic = orthographic;
        camera.rect = new Rect(0.25f, 0, 0.5f, 0.5f);
        // The view covers x from a quarter to three quarters and the lower half of a 1080 by 1920
        // screen. Its middle is (0.25 + 0.25) * 1080 = 540 and 0.25 * 1920 = 480; z is the
        // distance, 10.
        Assert.Equal(new Vector3(540, 480, 10), camera.WorldToScreenPoint(new Vector3(1, 2, 0)));
        // Behind the camera the depth is negative: -15 - (-10) = -5.
        Assert.Equal(-5, camera.WorldToScreenPoint(new Vector3(1, 2, -15)).z, 4);
        foreach (float far in new[] { 0.3f, 7, 900 })
            Assert.True((camera.WorldToScreenPoint(camera.ScreenToWorldPoint(new Vector3(600, 700, far))) - new Vector3(600, 700, far)).magnitude < 0.01f);
        // In perspective all rays meet in the camera, so at depth 0 each screen point is the
        // camera's own position.
        if (!orthographic) Assert.Equal(camera.transform.position, camera.ScreenToWorldPoint(new Vector3(600, 700, 0)));
        // In camera space what lies ahead has a negative z.
        Assert.Equal(new Vector3(0, 0, -10), camera.worldToCameraMatrix.MultiplyPoint3x4(new Vector3(1, 2, 0)));
        Plane[] planes = camera.GetFrustumPlanes();
        Assert.All(planes, p => Assert.True(p.GetDistanceToPoint(new Vector3(1, 2, 0)) > 0));
        // Planes 4 and 5 are the near and the far one, and both normals point into the visible
        // space.
        Assert.Equal([Vector3.forward, Vector3.back], planes.Skip(4).Select(p => p.normal));
    }

    [Fact]
    public void Things_on_the_near_plane_are_drawn_and_visibility_is_told_once()
    {
        // Camera and thing both lie at z 0 and the near distance is set to 0, so the thing is
        // exactly on the near plane. The second camera keeps its default near distance and must
        // draw nothing.
        Camera camera = Make(z: 0);
        (camera.orthographic, camera.nearClipPlane) = (true, 0);
        Camera second = Make("second", 0);
        (second.orthographic, second.depth) = (true, -1);
        var thing = new GameObject("thing").AddComponent<MeshRenderer>();
        thing.gameObject.AddComponent<Watcher>();
        thing.sharedMesh = Engine.Shapes.Get(ShapeKind.Quad);
        thing.sharedMaterial = new Material("Unlit");
        host.Step(3);
        // The lower depth, -1, is drawn first.
        Assert.Equal(["second", "camera"], Drawing.views.Select(v => v.camera.name));
        Assert.Equal([0, 1], Drawing.views.Select(v => v.items.Count));
        thing.transform.position = new Vector3(500, 0, 0);
        host.Step(3);
        // The filter also lets "unseen" through. Three steps in each state must give one message,
        // not three.
        Assert.Equal(["seen", "unseen"], log.Where(l => l.EndsWith("seen")));
    }

    [Fact]
    public void Hooks_and_effects_run_in_order_without_a_device()
    {
        Camera camera = Make();
        camera.enabled = false;
        camera.gameObject.AddComponent<Watcher>();
        camera.gameObject.AddComponent<Tint>().writes = true;
        camera.gameObject.AddComponent<Tint>();
        camera.Render();
        // The effects form a chain: all but the last write into a target in between, and the last
        // one to the screen.
        Assert.Equal(["cull", "before", "object", "after", "camera 1080 target", "camera 1080 screen"], log);
        camera.targetTexture = new RenderTarget(64, 32);
        log.Clear();
        camera.Render();
        // With a target of its own, the camera's last effect ends there instead, at that target's
        // width.
        Assert.Equal("camera 64 target", log[^1]);
    }

    [Fact]
    public void Pictures_are_read_and_written_from_the_bottom()
    {
        var picture = new Picture(2, 2);
        picture.SetPixels([Color.red, Color.green, Color.blue, Color.white]);
        // Outside the picture, so nothing is written; had the point been moved to the nearest
        // pixel, the white corner would be black.
        picture.SetPixel(5, 5, Color.black);
        Picture back = Picture.FromFile(picture.ToPng());
        // Reading does move to the nearest pixel: (9, 9) reads (1, 1), white, and (1, -3) reads
        // (1, 0), green. Rows run from the bottom up, so green is at the lower right.
        Assert.Equal([Color.red, Color.white, Color.green], new[] { back.GetPixel(0, 0), back.GetPixel(9, 9), back.GetPixel(1, -3) });
        Assert.Null(Picture.FromFile([1, 2, 3]));
        // 85 bytes that announce 16384 × 16384 pixels.
        Assert.Null(Picture.FromFile(Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAQAAAAEAAAQAAAACBsy0pAAAADElEQVR4nGNgoD0AAABkAAGGZDw1")));
    }
}
