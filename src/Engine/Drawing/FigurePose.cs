using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Columns = System.Numerics.Vector4;

namespace Engine;

/// <summary>
/// Where its bones put the points of a figure. They are worked out when somebody looks at the mesh that shows them: in a run
/// without pictures nobody does.
/// </summary>
sealed class FigurePose
{
    Mesh shape;
    Vector3[] points, normals;
    BoneWeight[] weights;
    Matrix[] moves = [];
    int boneCount;

    /// <summary>Remembers how the bones stand now.</summary>
    /// <param name="form">The mesh before its bones move it.</param>
    /// <param name="after">Comes on top of what the bones do.</param>
    public void Take(Mesh mesh, Mesh form, Transform[] bones, Transform instead, Matrix after)
    {
        (shape, boneCount) = (mesh, bones.Length);
        (points, normals, weights) = Mesh.Points(form, mesh);
        ReadOnlySpan<Matrix> binds = mesh.rawBindPoses;
        if (moves.Length < boneCount) moves = new Matrix[boneCount];
        for (int i = 0; i < boneCount; i++)
        {
            Matrix bone = after * (bones[i] != null ? bones[i] : instead).localToWorld;
            moves[i] = i < binds.Length ? bone * binds[i] : bone;
        }
    }

    public void Write(Mesh into)
    {
        var places = new Vector3[points.Length];
        var directions = new Vector3[normals.Length];
        ReadOnlySpan<Columns> columns = MemoryMarshal.Cast<Matrix, Columns>(moves.AsSpan(0, boneCount));
        for (int i = 0; i < places.Length; i++)
        {
            ref readonly BoneWeight w = ref weights[i];
            Vector3 point = points[i], normal = i < normals.Length ? normals[i] : default;
            Columns place = default, direction = default;
            Add(columns, w.bone0, w.weight0, point, normal, ref place, ref direction);
            Add(columns, w.bone1, w.weight1, point, normal, ref place, ref direction);
            Add(columns, w.bone2, w.weight2, point, normal, ref place, ref direction);
            Add(columns, w.bone3, w.weight3, point, normal, ref place, ref direction);
            places[i] = new Vector3(place.X, place.Y, place.Z);
            if (i < directions.Length) directions[i] = new Vector3(direction.X, direction.Y, direction.Z).normalized;
        }
        into.TakePose(shape, places, directions);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static void Add(ReadOnlySpan<Columns> columns, int bone, float share, Vector3 point, Vector3 normal, ref Columns place, ref Columns direction)
    {
        if (share <= 0 || (uint)bone >= (uint)columns.Length / 4) return;
        Columns x = columns[bone * 4], y = columns[bone * 4 + 1], z = columns[bone * 4 + 2], at = columns[bone * 4 + 3];
        place += (x * point.x + y * point.y + z * point.z + at) * share;
        direction += (x * normal.x + y * normal.y + z * normal.z) * share;
    }
}
