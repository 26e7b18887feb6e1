/*
 * Renders small scenes into a 270 by 480 window and reads single pixels to check bloom, ambient
 * occlusion and edge smoothing. A test places shapes with Show, measures the plain picture, adds
 * an effect component to the camera, gives it a material and measures again. Brightness steps one
 * frame before it photographs, so a change made beforehand is in the picture. Errors logged
 * meanwhile gather in a list that Dispose checks, so a test can fail there after its own
 * assertions have passed.
 */
using Packer;
using RiveraDazo.lib_Fendral.ImageEffects;

namespace Client.Tests.ScriptGames;

/// <summary>Looks at pixels, which are drawn unseen where there is no display.</summary>
public sealed class ImageEffectTests : IDisposable
{
    readonly WindowHost host = new(new Window("test", new Vector2Int(270, 480), screenNeeded: false), new HostOptions { installFolder = ProjectContent.InstallFolder }, stepped: true);
    readonly List<string> errors = new();
    readonly Camera camera;

    public ImageEffectTests()
    {
        // A throw inside the log handler would surface in whatever code was logging, so messages
        // are only kept here and judged in Dispose.
        Log.received += (message, _, type) => { if (type is LogType.Error or LogType.Exception) errors.Add(message); };
        camera = new GameObject("camera").AddComponent<Camera>();
        (camera.clearFlags, camera.backgroundColor) = (CameraClear.Color, new Color(0.2f, 0.2f, 0.2f));
        camera.transform.position = new Vector3(0, 0, -10);
    }

    public void Dispose()
    {
        // The host goes first, so that errors logged while it shuts down are still in the list
        // when it is checked.
        host.Dispose();
        Assert.Empty(errors);
    }

    static void Show(ShapeKind shape, Color color, Vector3 at, Vector3 size)
    {
        var shown = new GameObject("thing").AddComponent<MeshRenderer>();
        shown.sharedMesh = Shapes.Get(shape);
        shown.sharedMaterial = new Material("Unlit") { color = color };
        shown.transform.position = at;
        shown.transform.localScale = size;
    }

    float Brightness(int x, int y)
    {
        host.StepFrame();
        return host.Photograph().GetPixel(x, y).r;
    }

    [Theory]
    [InlineData(typeof(FastBloom), 0)]
    [InlineData(typeof(FastBloom_Opaque), 0)]
    [InlineData(typeof(FastBloom), 1)]
    public void Bright_things_glow(Type kind, int levels)
    {
        Show(ShapeKind.Sphere, Color.white, Vector3.zero, Vector3.one * 2);
        float before = Brightness(180, 240);
        var glow = (BloomEffect)camera.gameObject.AddComponent(kind);
        // Without a material the effect must leave the picture as it was, so the value is compared
        // before one is loaded.
        Assert.Equal(before, Brightness(180, 240), 2);
        glow.material = Resources.Load<Material>("effects/bloom");
        (glow.BloomThreshold, glow.BloomAmount, glow.SetBloomIterations, glow.BloomIterations) = (0.5f, 8, levels > 0, levels);
        // With one blur level the glow is looked for nearer the sphere: column 163 is 28 pixels
        // from the middle column 135, column 180 is 45.
        Assert.InRange(Brightness(levels == 0 ? 180 : 163, 240), before + 0.03f, 1);
        (glow.BloomDiffusion, glow.BloomAmount) = (0, 0);
        Assert.Equal(before, Brightness(180, 240), 2);
    }

    [Theory]
    [InlineData(typeof(FastSSAO))]
    [InlineData(typeof(FastSSAOO_Transparent))]
    public void The_foot_of_a_wall_is_darker(Type kind)
    {
        Show(ShapeKind.Cube, Color.white, new Vector3(0, 0, 3), new Vector3(20, 20, 1));
        Show(ShapeKind.Cube, Color.white, new Vector3(-5, 0, 2), new Vector3(10, 20, 1));
        // The near block spans x from -10 to 0, so its edge falls on middle column 135. Column 137
        // is the wall just beside it, fully white until occlusion darkens it, while column 230
        // must stay nearly white.
        Assert.Equal(1, Brightness(137, 240));
        camera.gameObject.AddComponent<SetCameraDepth>();
        ((OcclusionEffect)camera.gameObject.AddComponent(kind)).material = Resources.Load<Material>("effects/occlusion");
        Assert.InRange(Brightness(137, 240), 0, 0.9f);
        Assert.InRange(Brightness(230, 240), 0.97f, 1);
    }

    [Fact]
    public void Edges_get_steps_between()
    {
        // The background is 0.2 and the sphere 1, so a red value between 0.3 and 0.9 can only be a
        // mixture at the edge.
        int Between()
        {
            host.StepFrame();
            Picture screen = host.Photograph();
            int count = 0;
            for (int y = 0; y < screen.height; y++)
                for (int x = 0; x < screen.width; x++)
                    if (screen.GetPixel(x, y).r is > 0.3f and < 0.9f) count++;
            return count;
        }
        // Multisampling would itself blend the edge, and the count of 0 before the effect would
        // not hold.
        Quality.antiAliasing = 1;
        Show(ShapeKind.Sphere, Color.white, Vector3.zero, Vector3.one * 4);
        Assert.Equal(0, Between());
        camera.gameObject.AddComponent<FXAA>().material = Resources.Load<Material>("effects/edges");
        Assert.InRange(Between(), 100, 3000);
    }

    [Fact]
    public void Glow_takes_its_measures_from_colour_threshold_and_screen()
    {
        Assert.Equal(Color.white, BloomEffect.Tint(Color.black));
        // Tint divides a colour by its luminance, in which red weighs 0.2126. Black would mean
        // dividing by zero and gives white instead.
        Assert.Equal(1 / 0.2126f, BloomEffect.Tint(Color.red).r, 3);
        var glow = new GameObject("glow").AddComponent<FastBloom>();
        Assert.Equal(new Vector4(1, 1, 0, 10000), glow.Threshold());
        // Turning the screen on its side keeps the 8 levels, and a screen of 2 by 2 still gets
        // one.
        Assert.Equal([8, 8, 4, 1], new[] { BloomEffect.LevelsFor(1920, 1080), BloomEffect.LevelsFor(1080, 1920), BloomEffect.LevelsFor(64, 64), BloomEffect.LevelsFor(2, 2) });
    }
}
