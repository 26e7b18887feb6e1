/*
 * Draws one scene with two cameras, each on its half of the screen, and compares pixels. Make and
 * Show build the scene, one StepFrame draws it, and the photograph is read by shares of its width
 * and height. The upper camera also has an effect, which must not spill into the lower half.
 */
namespace Engine.Tests;

/// <summary>The few things that need pixels. They are drawn unseen where there is no display.</summary>
public class WindowTests
{
    /// <summary>
    /// Copies the picture unchanged, so the halves can differ only by the way through the effect.
    /// </summary>
    sealed class Copying : Component
    {
        public override void OnRenderImage(RenderTarget source, RenderTarget destination) => Drawing.Blit(source, destination);
    }

    static Camera Make(Rect rect, Color background)
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        (camera.orthographic, camera.rect, camera.clearFlags, camera.backgroundColor) = (true, rect, CameraClear.Color, background);
        camera.transform.position = new Vector3(0, 0, -10);
        return camera;
    }

    static void Show(Material material, Vector3 at)
    {
        var quad = new GameObject("quad").AddComponent<MeshRenderer>();
        quad.sharedMesh = Engine.Shapes.Get(ShapeKind.Quad);
        quad.sharedMaterial = material;
        quad.transform.position = at;
        quad.transform.localScale = new Vector3(2, 2, 1);
    }

    [Fact]
    public void Cameras_fill_their_part_of_the_screen_and_effects_keep_it()
    {
        using var host = new WindowHost(new Window("test", new Vector2Int(270, 480), screenNeeded: false), stepped: true);
        Make(new Rect(0, 0, 1, 0.5f), Color.blue);
        Camera upper = Make(new Rect(0, 0.5f, 1, 0.5f), Color.green);
        // The upper camera is drawn last, so an effect that filled the whole screen would wipe out
        // the lower half.
        upper.depth = 1;
        upper.gameObject.AddComponent<Copying>();
        // Seen from the front it is red; from behind nothing would show.
        Show(new Material("Unlit") { color = Color.red }, Vector3.zero);
        Show(new Material("Unlit") { color = Color.white }, new Vector3(0, 4, 0));
        host.StepFrame();

        Picture screen = host.Photograph();
        Assert.Equal((270, 480), (screen.width, screen.height));
        Color At(float x, float y) => screen.GetPixel((int)(x * screen.width), (int)(y * screen.height));
        Assert.Equal([Color.blue, Color.red, Color.white], new[] { At(0.1f, 0.1f), At(0.5f, 0.25f), At(0.5f, 0.45f) });
        // The same places as in the lower half, 0.5 higher.
        Assert.Equal([Color.green, Color.red, Color.white], new[] { At(0.1f, 0.6f), At(0.5f, 0.75f), At(0.5f, 0.95f) });
        // In 1080 x 1920 this is (0.5, 0.25), the red middle of the lower half.
        Assert.Equal(Color.red, Drawing.CaptureScreen().GetPixel(540, 480));
    }
}
