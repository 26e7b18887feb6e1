/*
 * Joins placed pieces of meshes into one mesh for Mesh.CombineMeshes. Add copies a piece's points
 * into lists that run in parallel, and Write then empties the target and fills it. Nothing touches
 * the target before Write, so it may itself be one of the pieces.
 */
namespace Engine;

/// <summary>Collects placed pieces of meshes. Values that only some pieces have are filled up for the others.</summary>
sealed class MeshSum
{
    readonly List<Vector3> points = new(), normals = new();
    readonly List<Vector4> tangents = new();
    readonly List<Color32> colors = new();
    readonly List<Vector4> coordinates = new();
    readonly List<int[]> parts = new();
    bool hasNormals, hasTangents, hasColors, hasCoordinates;

    public void Add(Mesh mesh, int part, Matrix placement)
    {
        // Taken before the points go in, as the piece's triangles are moved up by it: after a
        // piece of 4 points, corners 0, 1, 2 become 4, 5, 6.
        int first = points.Count;
        for (int i = 0; i < mesh.vertexCount; i++)
        {
            // The lists below get one entry a point, filler included, or later pieces would read
            // their neighbours' values. The whole mesh's points come along, even if the part uses
            // few.
            points.Add(placement.MultiplyPoint3x4(mesh.rawVertices[i]));
            normals.Add(i < mesh.rawNormals.Length ? placement.MultiplyVector(mesh.rawNormals[i]).normalized : Vector3.back);
            tangents.Add(i < mesh.rawTangents.Length ? Placed(mesh.rawTangents[i], placement) : new Vector4(1, 0, 0, 1));
            colors.Add(i < mesh.rawColors.Length ? mesh.rawColors[i] : Color.white);
            coordinates.Add(i < mesh.RawUVs(0).Length ? mesh.RawUVs(0)[i] : default);
        }
        hasNormals |= mesh.rawNormals.Length > 0;
        hasTangents |= mesh.rawTangents.Length > 0;
        hasColors |= mesh.rawColors.Length > 0;
        hasCoordinates |= mesh.RawUVs(0).Length > 0;
        int[] triangles = mesh.GetTriangles(part);
        // GetTriangles returned a copy, so the source mesh keeps its numbers.
        for (int i = 0; i < triangles.Length; i++) triangles[i] += first;
        parts.Add(triangles);
    }

    // The last number is a side, not a length.
    static Vector4 Placed(Vector4 tangent, Matrix placement)
    {
        Vector3 way = placement.MultiplyVector(tangent).normalized;
        return new Vector4(way.x, way.y, way.z, tangent.w);
    }

    public void Write(Mesh into, bool onePart)
    {
        into.Clear();
        // Points precede triangles because setting triangles recalculates the bounds from them.
        into.vertices = points.ToArray();
        if (hasNormals) into.normals = normals.ToArray();
        if (hasTangents) into.tangents = tangents.ToArray();
        if (hasColors) into.colors = colors.ToArray();
        if (hasCoordinates) into.SetUVs(0, coordinates.ToArray());
        if (onePart)
        {
            var all = new List<int>();
            foreach (int[] part in parts) all.AddRange(part);
            into.triangles = all.ToArray();
            return;
        }
        // Makes the slots that SetTriangles writes into; Clear left just one.
        into.partCount = parts.Count;
        for (int i = 0; i < parts.Count; i++) into.SetTriangles(parts[i], i);
    }
}
