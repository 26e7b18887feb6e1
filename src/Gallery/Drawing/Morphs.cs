/*
 * Start makes three meshes and gives each a second shape as a morph, then shows every mesh four
 * times with different weights. The meshes are shared across the columns, while the weight belongs
 * to the renderer. Base and morph come from the same routine with other measures, so that their
 * vertices pair up; a change to Band or Man must keep the number of points independent of the
 * argument.
 */
namespace Gallery;

/// <summary>Three bodies, each at -50, 0, 50 and 100 percent of a morph: a jelly, an elastic band, and a man of snow whose head has a bone.</summary>
public sealed class Morphs : Demo
{
    public override void Start()
    {
        Stage.Light(new Vector3(0, 0, -16), Vector3.zero);
        Mesh jelly = Shapes.Make(ShapeKind.RoundedCylinder, new Measures(new Vector3(1, 1.2f, 1), round: 0.3f));
        jelly.AddMorph(Shapes.Make(ShapeKind.RoundedCylinder, new Measures(new Vector3(1.7f, 0.5f, 1.7f), round: 0.2f)));
        Mesh band = Band(1.1f);
        band.AddMorph(Band(0.25f));
        Mesh man = Man(0.8f);
        man.AddMorph(Man(1.5f));
        for (int i = 0; i < 4; i++)
        {
            Add(jelly, "orange", i, 4.5f);
            Add(band, "violet", i, 0);
            SkinnedMeshRenderer snow = Add(man, "white", i, -4.5f);
            // The order must match the bone numbers used in Man: 0 is the body, 1 the head.
            snow.bones = [new GameObject("body").transform, new GameObject("head").transform];
            foreach (Transform bone in snow.bones) bone.SetParent(snow.transform, false);
            (snow.bones[1].localPosition, snow.bones[1].localEulerAngles) = (Vector3.up * 0.4f, new Vector3(0, 0, 35));
        }
    }

    static SkinnedMeshRenderer Add(Mesh mesh, string color, int column, float high)
    {
        var body = new GameObject(color).AddComponent<SkinnedMeshRenderer>();
        (body.sharedMesh, body.sharedMaterial) = (mesh, new Material("Lit") { color = Palette.Get(color) });
        (body.transform.position, body.transform.localScale) = (new Vector3(column * 2.5f - 3.75f, high, 0), Vector3.one * 1.3f);
        // Columns 0 to 3 give -50, 0, 50 and 100; the first goes past the base shape, away from
        // the morph.
        body.SetMorph(0, column * 50 - 50);
        return body;
    }

    /// <summary>Around two pins, one above the other.</summary>
    static Mesh Band(float half)
    {
        var into = new MeshBuilder();
        var path = new List<Vector4>();
        // The second pass mirrors the first through the centre, which gives the other straight
        // side and the lower arc.
        for (int side = 1; side >= -1; side -= 2)
        {
            // Stops at two thirds of the way up, because the arc's first point is the end of this
            // side.
            for (int i = 0; i < 6; i++) path.Add(new Vector4(0.4f * side, half * side * (i / 3f - 1), 0, 0.1f));
            // Ends at 157.5 degrees, since the point at 180 is the first of the next side.
            for (int i = 0; i < 8; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.PI / 8);
                path.Add(new Vector4(cos * 0.4f * side, (half + sin * 0.4f) * side, 0, 0.1f));
            }
        }
        // Repeats the first point to close the ring: 2 * 14 + 1 = 29 points, whatever half is.
        path.Add(path[0]);
        Shapes.Sweep(into, path);
        return into.ToMesh("band");
    }

    static Mesh Man(float belly)
    {
        // The builder's bone and placement hold for whatever is added next, so they are set before
        // each shape. Belly changes the body's width alone, so the morph leaves head and hat as
        // they are.
        var into = new MeshBuilder([Vector3.zero, Vector3.up * 0.4f]) { bone = new BoneWeight(0) };
        Shapes.Add(into, ShapeKind.Sphere, new Measures(new Vector3(belly, 1.2f, belly)));
        (into.bone, into.placement) = (new BoneWeight(1), Matrix.Translate(Vector3.up * 0.9f));
        Shapes.Add(into, ShapeKind.Sphere, new Measures(Vector3.one * 0.7f));
        // The bone is still 1 here, so the cone tilts with the head.
        into.placement = Matrix.Translate(new Vector3(0, 1.3f, 0));
        Shapes.Add(into, ShapeKind.Cone, new Measures(new Vector3(0.5f, 0.5f, 0.5f)));
        return into.ToMesh("man");
    }
}
