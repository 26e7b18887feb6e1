/*
 * Builds a long landscape out of simple shapes, then adds a control that bends it and a fog. The
 * ground, road, hills and trees share one shader and differ in colour. Start does all the work,
 * and afterwards only the two switches change anything.
 */
using ruvezuzezir;

namespace Gallery;

/// <summary>Hills to the horizon, bent away and in fog that fills the valleys, each with a switch.</summary>
public sealed class FarLand : Demo
{
    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.clearFlags, camera.backgroundColor, camera.fieldOfView, camera.farClipPlane) = (CameraClear.Color, Palette.Get("sky-light"), 50, 300);
        camera.transform.SetPose(new Vector3(0, 14, -12), Rotation.Euler(20, 0, 0));

        Shader land = Resources.Load<Shader>("effects/far-land");
        Material Paint(string color) => new(land) { color = Palette.Get(color) };
        (Material meadow, Material hill, Material wood, Material road) = (Paint("lime"), Paint("green"), Paint("green-dark"), Paint("cream"));
        // The fixed seed gives the same land at each start. Another call of Between would shift
        // every value drawn after it.
        var random = new Random(4);
        float Between(float low, float high) => low + (float)random.NextDouble() * (high - low);
        // In strips, since only corners can bend.
        for (int i = 0; i < 60; i++)
        {
            // Sixty strips, 4 deep, with middles from z = -12 to 224. The road's top lies at 0.05
            // and the meadow's at 0, so the two don't flicker through each other.
            Add(ShapeKind.Cube, new Vector3(0, -0.5f, i * 4 - 12), new Vector3(160, 1, 4), meadow);
            Add(ShapeKind.Cube, new Vector3(0, -0.45f, i * 4 - 12), new Vector3(5, 1, 4), road);
        }
        for (int i = 0; i < 160; i++)
        {
            // Even numbers go to the left, -1, and odd ones to the right, 1. Multiples of 4 are
            // even, so the hills stand on the left only, while cones stand on both sides.
            float side = i % 2 * 2 - 1, size = Between(3, 9);
            var at = new Vector3(side * Between(9, 60), 0, Between(0, 200));
            // The sphere's middle is at ground level, so its upper half shows as a hill.
            if (i % 4 == 0) Add(ShapeKind.Sphere, at, new Vector3(size * 2.4f, size, size * 2.4f), hill);
            else Add(ShapeKind.Cone, at + Vector3.up * size / 3, new Vector3(size * 0.5f, size, size * 0.5f), wood);
        }

        var curve = new GameObject("curve").AddComponent<CurveWorldControl>();
        (curve.cam, curve.zDistOffset, curve.curveDepth, curve.depthDivider) = (camera, 10, 1, 0.0016f);
        var fog = new GameObject("fog").AddComponent<EngineHeightFog>();
        fog.m_fogData = new FogData
        {
            _FogIntensity = 1, _FogStartColor = Palette.Get("white"), _FogEndColor = Palette.Get("sky-light"), _HeightFogEnd = 7, _DistanceFogStart = 15, _DistanceFogEnd = 110,
            _DistanceFogFalloff = 0.6f, _NoiseMin = 0.5f, _NoiseScale = 9, _DirectionalIntensity = 0.4f, _DirectionalFalloff = 4,
        };
        SwitchRow.Switches(camera, ("Curved world", isOn => curve.on = isOn), ("Height fog", fog.EnableFog));
    }

    static void Add(ShapeKind kind, Vector3 at, Vector3 size, Material paint)
    {
        var made = new GameObject("part").AddComponent<MeshRenderer>();
        (made.sharedMesh, made.sharedMaterial) = (Shapes.Get(kind), paint);
        made.transform.position = at;
        made.transform.localScale = size;
    }
}
