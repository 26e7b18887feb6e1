/*
 * Builds the mesh of a stone's front from the paths of its collider, by filling them twice: whole
 * for the rim, and shrunk by Edge for the surface, which lies slightly in front so that only a
 * border of the rim shows.
 */
namespace LaserBeam3D;

/// <summary>The front of a stone: a bright edge, and the surface within it.</summary>
public class StoneFace : Component
{
    /// <summary>Metres.</summary>
    const float Edge = 0.045f, Above = 0.004f;

    public Color edge = Color.white, surface = Color.gray;

    public void Show(PolygonCollider2D outline)
    {
        var paths = new Vector2[outline.pathCount][];
        for (int i = 0; i < paths.Length; i++) paths[i] = outline.GetPath(i);
        // A part narrower than twice Edge, 0.09, has nothing left after shrinking and shows in the
        // edge colour alone.
        Vector2[] rim = StoneCut.Fill(paths), inside = StoneCut.Fill(paths, Edge);
        // Fill shares no points between triangles, so the indices just count up. All lists must
        // keep the same order, rim first.
        GetComponent<MeshRenderer>().sharedMesh = new Mesh
        {
            vertices = [.. rim.Select(p => new Vector3(p.x, p.y, 0)), .. inside.Select(p => new Vector3(p.x, p.y, -Above))],
            normals = [.. Enumerable.Repeat(Vector3.back, rim.Length + inside.Length)],
            uv = [.. rim, .. inside],
            colors = [.. Enumerable.Repeat((Color32)edge, rim.Length), .. Enumerable.Repeat((Color32)surface, inside.Length)],
            triangles = [.. Enumerable.Range(0, rim.Length + inside.Length)],
        };
    }
}
