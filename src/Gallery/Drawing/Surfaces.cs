/*
 * Sets the global quality and fog, places a camera, then builds the scene with one call of Show
 * per object. Show makes a renderer from a shape, a material and a place; Paint makes the lit
 * material for a colour written as hex text. The work is done once in Start, and no fields are
 * kept.
 */
namespace Gallery;

/// <summary>All surfaces of the engine in one small park: floor, water, clean, plain, shiny and clear things, lamps, fog and shadows.</summary>
public sealed class Surfaces : Demo
{
    public override void Start()
    {
        Quality.antiAliasing = 4;
        Quality.shadows = true;
        Surroundings.fog = true;
        Surroundings.fogKind = FogKind.Linear;
        // Linear fog grows from none at 14 units to full at 60. The camera stands about 13.5 from
        // the point it looks at, so the middle of the park stays clear and the far ground fades.
        Surroundings.fogStart = 14;
        Surroundings.fogEnd = 60;
        Surroundings.fogColor = new Color(0.85f, 0.93f, 0.98f);

        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.transform.position = new Vector3(0, 7, -11);
        // LookAt works from the current position, so the position is set first.
        camera.transform.LookAt(new Vector3(0, 0, 0.5f));

        Show(ShapeKind.Plane, new Material("Ground"), new Vector3(0, 0, 30), new Vector3(8, 1, 8));
        // Raised by 0.02 so that water and ground do not share a plane and flicker.
        Show(ShapeKind.Disc, new Material("Water"), new Vector3(1.6f, 0.02f, 3.4f), new Vector3(4, 1, 4));
        Show(ShapeKind.RoundedBox, Paint("#f2736b"), new Vector3(-2, 0.5f, 0), Vector3.one);
        Show(ShapeKind.Capsule, Paint("#5b8def"), new Vector3(-0.7f, 1, 1), Vector3.one);
        Show(ShapeKind.Sphere, new Material("Metal"), new Vector3(0.6f, 0.6f, -0.6f), Vector3.one * 1.2f);
        Show(ShapeKind.Sphere, new Material("Glass"), new Vector3(2.1f, 0.6f, -0.6f), Vector3.one * 1.2f);
        Show(ShapeKind.Star, new Material("Unlit") { color = new Color(1, 0.8f, 0.3f) }, new Vector3(-2, 1.7f, 0), Vector3.one);
        Show(ShapeKind.Gem, Paint("#6bcf9d"), new Vector3(-1, 0.5f, -2), Vector3.one);
        Show(ShapeKind.Rock, Paint("#b9bfc9"), new Vector3(-2.8f, 0.4f, 3), Vector3.one * 1.6f);

        MeshRenderer hovering = Show(ShapeKind.Heart, Paint("#f48fb1"), new Vector3(1.2f, 1.1f, -2.6f), Vector3.one);
        // The heart casts no shadow of its own; the quad under it, at the same x and z, takes that
        // part.
        hovering.shadowCasting = ShadowCasting.Off;
        MeshRenderer blob = Show(ShapeKind.Quad, new Material("Blob Shadow"), new Vector3(1.2f, 0.01f, -2.6f), Vector3.one * 1.1f);
        // A quarter turn lays the upright quad flat, 0.01 above the ground.
        blob.transform.eulerAngles = new Vector3(90, 0, 0);
    }

    /// <summary>
    /// A colour that cannot be parsed becomes white instead of an error.
    /// </summary>
    static Material Paint(string color) => new("Lit") { color = Color.TryParse(color, out Color c) ? c : Color.white };

    static MeshRenderer Show(ShapeKind shape, Material material, Vector3 at, Vector3 scale)
    {
        var renderer = new GameObject(shape.ToString()).AddComponent<MeshRenderer>();
        renderer.sharedMesh = Shapes.Get(shape);
        renderer.sharedMaterial = material;
        renderer.transform.position = at;
        renderer.transform.localScale = scale;
        return renderer;
    }
}
