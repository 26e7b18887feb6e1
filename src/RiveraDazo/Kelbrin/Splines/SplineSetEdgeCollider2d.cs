namespace RiveraDazo.Kelbrin;

/// <summary>A curved wall.</summary>
public class SplineSetEdgeCollider2d : SplineComputeObject
{
    /// <summary>Kept for the tools.</summary>
    public float offset;
    public Spline splineComputer;

    public EdgeCollider2D edgeCollider2D;
    public SplineMesh splineMesh;
    public MeshRenderer meshFilter;
    public SplineEdge edgeColliderGenerator;

    public override void ToData() => ClearGen();

    public override void FromData()
    {
        // Mesh and edge follow the spline.
        edgeCollider2D.points = [Vector2.zero];
        user.spline.Rebuild();
    }

    public void ClearGen()
    {
        meshFilter.sharedMesh = null;
        edgeCollider2D.points = [Vector2.zero];
    }

    // Kept: only a rebuilt level builds it.
    public void Gen() { }
}
