/*
 * Turns a list of lengths into a filled fan with an outline. EasyRadar computes the points, lets
 * SetTriangles build matching texture coordinates and indices, then marks the vertices dirty;
 * OnPopulateMesh reads the results and draws nothing while _calcPos is null. The mesh takes its
 * points from _calcInnerPos, so that list, _uv and _triangleIndex must fit each other and change
 * together.
 */
using Ostrel.Base;

namespace Ostrel.Script;

/// <summary>A chart of five or more values around a middle, the first one straight up.</summary>
[ScriptSlots]
public class Radar : Graphic
{
    public Color _edgeColor;
    public float _edgeWidth = 1.6f;

    /// <summary>The middle and the ends of the values; in the first list <see cref="_edgeWidth"/> further out.</summary>
    [NotStored] public Vector3[] _calcPos;
    [NotStored] public List<Vector3> _calcInnerPos = new();
    [NotStored] public int[] _triangleIndex;
    [NotStored] public Vector2[] _uv;

    /// <param name="values">Lengths in canvas units.</param>
    public void EasyRadar(float[] values)
    {
        if (values is null || values.Length < 5)
        {
            GameObjectPool.PrintError("not less than 5 value!!!");
            return;
        }
        var middle = new Vector3(0, 0, -1);
        _calcPos = new Vector3[values.Length + 1];
        _calcPos[0] = middle;
        _calcInnerPos.Clear();
        _calcInnerPos.Add(middle);
        for (int i = 0; i < values.Length; i++)
        {
            (double sin, double cos) = Math.SinCos(2 * Math.PI * i / values.Length);
            // Sine goes to x and cosine to y, so the values run clockwise: of five, the second
            // lies at 72 degrees, about (0.95, 0.31).
            var way = new Vector3((float)sin, (float)cos, 0);
            _calcInnerPos.Add(middle + way * values[i]);
            _calcPos[i + 1] = middle + way * (values[i] + _edgeWidth);
        }
        SetTriangles(values.Length, _calcPos);
        SetVerticesDirty();
    }

    public void SetTriangles(int edges, Vector3[] points)
    {
        if (points.Length != (edges > 4 ? edges + 1 : edges))
        {
            Log.Error("invalid arguments->edges != pos's length!!!");
            return;
        }
        _uv = new Vector2[points.Length];
        for (int i = 0; i < _uv.Length; i++) _uv[i] = i == 0 ? new Vector2(0.5f, 0) : new Vector2(i % 2, 1);
        _triangleIndex = new int[edges * 3];
        // Each triangle is 0, j, j + 1, where the 0 is the array's default. With five edges the
        // last would end at 6, past the last point, so the line below turns it into 0, 5, 1.
        for (int j = 1; j <= edges; j++) (_triangleIndex[3 * j - 2], _triangleIndex[3 * j - 1]) = (j, j + 1);
        if (edges > 4) _triangleIndex[^1] = 1;
    }

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        mesh.Clear();
        if (_calcPos is null) return;
        for (int i = 0; i < _calcInnerPos.Count; i++) mesh.AddVertex(_calcInnerPos[i], color, new Vector4(_uv[i].x, _uv[i].y, 0, 0));
        for (int i = 0; i < _triangleIndex.Length; i += 3) mesh.AddTriangle(_triangleIndex[i], _triangleIndex[i + 1], _triangleIndex[i + 2]);

        int first = mesh.vertexCount, values = _calcInnerPos.Count - 1;
        for (int i = 0; i < values; i++) AddEdge(mesh, _calcInnerPos[1 + i], _calcInnerPos[1 + (i + 1) % values]);
        // Between one edge and the next a gap is left at the outside.
        for (int i = first; i < mesh.vertexCount - 4; i += 4)
        {
            // AddEdge orders its corners p + up, q + up, q - up, p - up, so i + 1 and i + 2 end
            // one edge, and i + 4 and i + 7 start the next. Both are joined because up can be the
            // inner or the outer side.
            mesh.AddTriangle(i + 1, i + 2, i + 4);
            mesh.AddTriangle(i + 1, i + 2, i + 7);
        }
    }

    void AddEdge(MeshBuffer mesh, Vector2 p, Vector2 q)
    {
        Vector2 along = (q - p).normalized, up = new Vector2(-along.y, along.x) * (_edgeWidth / 2);
        if (up.y < 0) up = -up;
        Span<MeshVertex> corners = [new(p + up, _edgeColor), new(q + up, _edgeColor), new(q - up, _edgeColor), new(p - up, _edgeColor)];
        mesh.AddQuad(corners);
    }
}
