/*
 * Start turns the list of dashes into one mesh, once, so later changes to the list don't show.
 * LateUpdate then tells the material in each frame where the hole is and how wide.
 */
namespace AttackHole;

/// <summary>Dashes painted on the ground, from one heap to the next.</summary>
public class Road : Component
{
    /// <summary>To the right, away, and degrees of each dash.</summary>
    public List<Vector3> dashes = new();

    const float Width = 0.018f, Length = 0.05f, Height = 0.001f;

    Material paint;

    public override void Start()
    {
        var vertices = new List<Vector3>();
        var triangles = new List<int>();
        foreach (Vector3 dash in dashes)
        {
            int first = vertices.Count;
            // A dash's z is its turn about the upright axis; its y becomes the distance along z.
            Rotation turn = Rotation.Euler(new Vector3(0, dash.z, 0));
            foreach ((int x, int z) in new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) })
                vertices.Add(new Vector3(dash.x, Height, dash.y) + turn * new Vector3(x * Width / 2, 0, z * Length / 2));
            // Four corners a dash: the second starts at 4 and adds 4, 5, 6 and 4, 6, 7.
            triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
        var shown = GetComponent<MeshRenderer>();
        shown.sharedMesh = new Mesh { vertices = [.. vertices], normals = [.. vertices.Select(_ => Vector3.up)], triangles = [.. triangles] };
        paint = shown.material;
    }

    public override void LateUpdate()
    {
        BlackHole hole = GameManager.Getinstance.blackHole;
        Vector3 at = hole.transform.position;
        // The opening's radius grows with fscale: 0.035 at 1.4 gives 0.049, then times this
        // object's world scale.
        paint.SetVector("_Hole", new Vector4(at.x, at.z, hole.ring.innerRadius * hole.fscale * transform.lossyScale.x, 0));
    }
}
