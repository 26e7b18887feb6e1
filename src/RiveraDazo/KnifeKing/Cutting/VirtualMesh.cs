namespace KnifeKing;

/// <summary>The working copy of a mesh: cutting leaves the mesh itself as it is.</summary>
public class VirtualMesh(Mesh mesh)
{
    /// <param name="right">What lies where the plane's normal points.</param>
    /// <returns>False when the plane passes by.</returns>
    public bool Cut(Plane plane, out Mesh right, out Mesh left) => mesh.Cut(plane, out right, out left);
}
