/*
 * Hangs eight meshes in two rows of four, queues them and schedules CutNext, which takes one
 * object per call. CutNext swaps the object for two copies that carry the cut meshes, and gives
 * them colliders and bodies so that physics moves them apart. The queue is the only state that
 * Start and CutNext share; once it is empty, further calls do nothing.
 */
namespace Gallery;

/// <summary>Fruit and rings hang in a row; an unseen blade cuts one after the other, and the halves fall apart.</summary>
public sealed class Slicing : Demo
{
    readonly Queue<GameObject> whole = new();

    public override void Start()
    {
        Physics.gravity = new Vector3(0, -4, 0);
        Stage.Light(new Vector3(0, 4, -13), new Vector3(0, 1.5f, 0));
        Stage.Box("floor", "blue-light", new Vector3(0, -1.5f, 0), new Vector3(20, 1, 8));
        (ShapeKind kind, string color)[] things = [(ShapeKind.Sphere, "green"), (ShapeKind.Ring, "yellow"), (ShapeKind.RoundedBox, "orange"), (ShapeKind.Star, "violet")];
        for (int i = 0; i < 8; i++)
        {
            var thing = new GameObject("thing").AddComponent<MeshRenderer>();
            // Columns run from -2.55 to 2.55 in steps of 1.7; the upper four are queued first and
            // so are cut first.
            thing.transform.SetPose(new Vector3(i % 4 * 1.7f - 2.55f, i < 4 ? 3.5f : 1.2f, 0), Rotation.Euler(-40, 0, 0));
            thing.transform.localScale = Vector3.one * 1.4f;
            thing.sharedMesh = Shapes.Get(things[i % 4].kind);
            thing.sharedMaterial = new Material("Lit") { color = Palette.Get(things[i % 4].color) };
            whole.Enqueue(thing.gameObject);
        }
        CallLater(nameof(CutNext), 0.4f, 0.25f);
    }

    void CutNext()
    {
        // The count left after this sets the blade's tilt: 7, 6 and 5 give the normal a y of 0,
        // -0.4 and 0.4, then round again.
        if (!whole.TryDequeue(out GameObject thing)) return;
        var shown = thing.GetComponent<MeshRenderer>();
        // The mesh is cut in its own space.
        var plane = new Plane(thing.transform.InverseTransformDirection(new Vector3(1, 0.4f * (whole.Count % 3 - 1), 0)), Vector3.zero);
        // When no cut is made, the object has already left the queue, so it stays whole and is not
        // tried again.
        if (!shown.sharedMesh.Cut(plane, out Mesh above, out Mesh below)) return;
        foreach ((Mesh mesh, int side) in new[] { (above, 1), (below, -1) })
        {
            GameObject half = Copy(thing);
            half.GetComponent<MeshRenderer>().sharedMesh = mesh;
            half.GetComponent<MeshRenderer>().sharedMaterials = [shown.sharedMaterial, new Material("Lit") { color = Palette.Get("red-light") }];
            half.AddComponent<MeshCollider>().mesh = mesh;
            var body = half.AddComponent<Body>();
            // The plane's normal points to positive x, so the half above it goes right and the
            // other left.
            body.velocity = new Vector3(side * 0.8f, 1, 0);
            body.angularVelocity = new Vector3(0, side * -1.5f, side * -1);
        }
        Destroy(thing);
    }
}
