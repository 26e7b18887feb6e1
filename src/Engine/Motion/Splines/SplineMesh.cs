namespace Engine;

/// <summary>A round body along a spline, shown by the renderer on its object: pipes, rails, walls.</summary>
[Requires(typeof(MeshRenderer))]
public sealed class SplineMesh : SplineUser
{
    public float radius = 0.25f;

    /// <summary>How deep it is for its width.</summary>
    public float flat = 1;

    /// <summary>The longest piece between two bends.</summary>
    public float spacing = 0.6f;

    public override void Rebuild()
    {
        var builder = new MeshBuilder();
        Vector4[] path = Array.ConvertAll(Walk(spacing), p => new Vector4(p.x, p.y, p.z, radius));
        if (path.Length > 1) Shapes.Sweep(builder, path, flat: flat);
        GetComponent<MeshRenderer>().sharedMesh = builder.ToMesh(name);
    }
}
