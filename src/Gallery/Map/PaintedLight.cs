/*
 * Paints a light map on the processor and hands it to a floor that is otherwise lit only faintly.
 * Start places lamps, pillars and floor; Paint fills the picture pixel by pixel, and for each lamp
 * asks Reach how much of it arrives. Reach uses Distance to find the pillars in the way. The same
 * lamps and pillars arrays place the visible shapes and cast the painted shadows, so the two
 * agree.
 */
namespace Gallery;

/// <summary>A hall at night whose floor brings its lamplight with it as a picture, soft shadows of the pillars included.</summary>
public sealed class PaintedLight : Demo
{
    const int Pixels = 192, Points = 12;
    const float Half = 5, Thick = 0.45f;

    static readonly Vector3[] lamps = [new(-2.6f, 2.4f, -1.5f), new(2.8f, 2.2f, 0.6f), new(-0.6f, 2.6f, 3.2f)];
    static readonly string[] colors = ["orange", "sky", "pink"];
    static readonly Vector2[] pillars = [new(-1.2f, 0.2f), new(1.2f, -1.6f), new(0.9f, 2.2f), new(-3.4f, 2.4f), new(3.6f, -2.8f)];

    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.fieldOfView) = (CameraClear.Color, new Color(0.05f, 0.06f, 0.14f), 50);
        camera.transform.SetPose(new Vector3(0, 13, -13), Rotation.Euler(46, 0, 0));
        (Surroundings.ambientKind, Surroundings.ambientLight) = (AmbientKind.Color, new Color(0.16f, 0.17f, 0.3f));
        var moon = new GameObject("moon").AddComponent<Light>();
        moon.transform.eulerAngles = new Vector3(50, -30, 0);
        moon.intensity = 0.35f;

        foreach (Vector2 at in pillars) Add(ShapeKind.Cylinder, new Vector3(at.x, 0.8f, at.y), new Vector3(2 * Thick, 0.8f, 2 * Thick), "cream");
        for (int i = 0; i < lamps.Length; i++)
            Add(ShapeKind.Sphere, lamps[i], Vector3.one * 0.35f, colors[i]).sharedMaterial.SetColor("_EmissionColor", Palette.Get(colors[i]));

        var hall = new GameObject("hall", typeof(MeshRenderer));
        MeshRenderer floor = hall.GetComponent<MeshRenderer>();
        floor.sharedMesh = Floor();
        floor.sharedMaterial = new Material("Lit") { color = Palette.Get("cream") };
        // The hall is inactive while PrefabLightmapInfo gets its sets, so that the component is
        // not enabled before they are filled.
        hall.SetActive(false);
        var light = hall.AddComponent<PrefabLightmapInfo>();
        light.lightmapBakingSet = [new() { lightmapColor = Paint() }];
        light.rendererSet = [new() { renderer = floor, lightmapIndex = 0, lightmapOffsetScale = new Vector4(1, 1, 0, 0) }];
        hall.SetActive(true);
        SwitchRow.Switches(camera, ("Painted light", isOn => light.enabled = isOn));
    }

    static MeshRenderer Add(ShapeKind kind, Vector3 at, Vector3 size, string color)
    {
        var made = new GameObject(color).AddComponent<MeshRenderer>();
        (made.sharedMesh, made.sharedMaterial) = (Shapes.Get(kind), new Material("Lit") { color = Palette.Get(color) });
        made.transform.position = at;
        made.transform.localScale = size;
        return made;
    }

    static Mesh Floor()
    {
        // The corners run in the same order as the second coordinates below: (-5, -5) gets (0, 0)
        // and (5, 5) gets (1, 1). Paint relies on this when it turns x into world x and y into
        // world z.
        var mesh = new Mesh { vertices = [new(-Half, 0, -Half), new(-Half, 0, Half), new(Half, 0, Half), new(Half, 0, -Half)], normals = [Vector3.up, Vector3.up, Vector3.up, Vector3.up], triangles = [0, 1, 2, 0, 2, 3] };
        // Light maps count by the second coordinates.
        mesh.SetUVs(1, [new(0, 0, 0, 0), new(0, 1, 0, 0), new(1, 1, 0, 0), new(1, 0, 0, 0)]);
        return mesh;
    }

    static Picture Paint()
    {
        var picture = new Picture(Pixels, Pixels);
        for (int y = 0; y < Pixels; y++)
            for (int x = 0; x < Pixels; x++)
            {
                // Takes the middle of the pixel: x = 0 gives about -4.97 and x = 191 about 4.97.
                var at = new Vector2((x + 0.5f) / Pixels * 2 - 1, (y + 0.5f) / Pixels * 2 - 1) * Half;
                Color sum = new(0.1f, 0.1f, 0.2f);
                for (int i = 0; i < lamps.Length; i++) sum += Palette.Get(colors[i]) * Reach(at, lamps[i]);
                sum.a = 1;
                picture.SetPixel(x, y, sum);
            }
        picture.Apply();
        return picture;
    }

    /// <summary>How much of a lamp's light comes to a place; a lamp is as large as a head, which makes soft edges.</summary>
    static float Reach(Vector2 at, Vector3 lamp)
    {
        var way = new Vector3(lamp.x - at.x, lamp.y, lamp.z - at.y);
        int seen = 0;
        for (int i = 0; i < Points; i++)
        {
            // Spreads the points in a spiral over a level disc. The root keeps them evenly dense:
            // the first lies about 0.05 from the middle, the last about 0.24.
            float turn = i * 2.4f, wide = 0.25f * MathF.Sqrt((i + 0.5f) / Points);
            var from = new Vector2(lamp.x + wide * MathF.Cos(turn), lamp.z + wide * MathF.Sin(turn));
            // The pillars reach up to two thirds of the lamps' height.
            if (!Array.Exists(pillars, pillar => Distance(pillar, at, Vector2.Lerp(at, from, 0.65f)) < Thick)) seen++;
        }
        // Slanting light counts less, as does distant light, and the rest is cut to the share of
        // points seen. Right under a free lamp at height 2.4 this gives 3.2 / (1 + 5.76 * 0.35),
        // about 1.06.
        return 3.2f * lamp.y / way.magnitude / (1 + way.sqrMagnitude * 0.35f) * seen / Points;
    }

    static float Distance(Vector2 point, Vector2 a, Vector2 b)
    {
        Vector2 way = b - a;
        // Clamping keeps the nearest place between a and b. The lower bound avoids a division by
        // zero when both are the same.
        float share = Math.Clamp(Vector2.Dot(point - a, way) / MathF.Max(way.sqrMagnitude, 1e-6f), 0, 1);
        return (a + way * share - point).magnitude;
    }
}
