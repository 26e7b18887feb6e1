/*
 * Start sets a dim night light, builds nine towers from plain shapes and hangs the image effects
 * on the camera. Show makes all the solid parts, and AddTower calls it for a body and its lit
 * windows. Update switches the three kept effects off for as long as the mouse button is held. The
 * quality and ambient settings are global and are not set back here.
 */
using RiveraDazo.lib_Fendral.ImageEffects;

namespace Gallery;

/// <summary>A town at night with glow, dark corners and smooth edges. Press anywhere to see it without them.</summary>
public sealed class CameraEffects : Demo
{
    static readonly float[] heights = [1.6f, 1.1f, 2.2f, 3.4f, 2.8f, 4, 5.2f, 6.4f, 5];

    /// <summary>
    /// Holds what Update switches; SetCameraDepth is left out and stays on.
    /// </summary>
    Component[] effects;

    public override void Start()
    {
        Quality.antiAliasing = 1;
        Surroundings.ambientKind = AmbientKind.Color;
        Surroundings.ambientLight = new Color(0.55f, 0.58f, 0.75f);
        var sun = new GameObject("moon").AddComponent<Light>();
        sun.transform.eulerAngles = new Vector3(50, -30, 0);
        sun.intensity = 0.35f;

        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.clearFlags = CameraClear.Color;
        camera.backgroundColor = new Color(0.08f, 0.09f, 0.2f);
        camera.transform.position = new Vector3(0, 9, -11);
        camera.transform.LookAt(new Vector3(0, 1.8f, 1));

        Show(ShapeKind.Plane, "slate", new Vector3(0, 0, 10), new Vector3(6, 1, 6));
        // A grid of three by three. Tower 7 stands at x 0, z 5.2, is 6.4 high and violet.
        for (int i = 0; i < heights.Length; i++) AddTower(new Vector3(i % 3 * 2.5f - 2.5f, 0, i / 3 * 2.6f), heights[i], i % 2 == 0 ? "cream" : "violet-light");

        GameObject eye = camera.gameObject;
        eye.AddComponent<SetCameraDepth>();
        var corners = eye.AddComponent<FastSSAO>();
        corners.material = Resources.Load<Material>("effects/occlusion");
        corners.Intensity = 0.7f;
        corners.Radius = 0.6f;
        var glow = eye.AddComponent<FastBloom>();
        glow.material = Resources.Load<Material>("effects/bloom");
        glow.BloomThreshold = 0.85f;
        glow.BloomSoftness = 0.3f;
        glow.BloomDiffusion = 0.7f;
        glow.BloomAmount = 7;
        var edges = eye.AddComponent<FXAA>();
        edges.material = Resources.Load<Material>("effects/edges");
        effects = [corners, glow, edges];
    }

    public override void Update()
    {
        foreach (Component effect in effects) effect.enabled = !Input.GetMouseButton(0);
    }

    /// <summary>With a light in some of its windows.</summary>
    static void AddTower(Vector3 at, float height, string color)
    {
        // The given point is the tower's foot, so the body's centre goes up by half the height.
        Show(ShapeKind.Cube, color, at + Vector3.up * height / 2, new Vector3(1.9f, height, 1.9f));
        // Three windows to a floor of 0.7, with the part floor dropped: height 4 gives 5 floors
        // and 15 windows.
        for (int i = 0; i < (int)(height / 0.7f) * 3; i++)
        {
            // A fixed rule instead of chance keeps the picture repeatable. In any five windows in
            // a row two stay dark; at height 4 these are 0 and 3, then 5 and 8.
            if ((i * 7 + (int)(height * 10)) % 5 < 2) continue;
            // Counted from the top down. The wall's front is at -0.95, so -0.96 lets the thin
            // window stand out of it.
            Vector3 window = at + new Vector3(i % 3 * 0.55f - 0.55f, height - 0.45f - i / 3 * 0.7f, -0.96f);
            // Show gives each shape its own material, so the change of shader stays with this
            // window. Unlit keeps its colour from being dimmed with the walls.
            Show(ShapeKind.Cube, i % 4 == 0 ? "orange" : "yellow", window, new Vector3(0.3f, 0.38f, 0.04f)).sharedMaterial.shader = Shader.Find("Unlit");
        }
    }

    static MeshRenderer Show(ShapeKind shape, string color, Vector3 at, Vector3 size)
    {
        var shown = new GameObject(shape.ToString()).AddComponent<MeshRenderer>();
        shown.sharedMesh = Shapes.Get(shape);
        shown.sharedMaterial = new Material("Lit") { color = Palette.Get(color) };
        shown.transform.position = at;
        shown.transform.localScale = size;
        return shown;
    }
}
