using System.IO;

namespace Engine;

/// <summary>
/// Reads ".mesh" files: a list of shapes that become one mesh with their colours in its points, or the plain lists
/// <c>positions</c> and <c>triangles</c>.
/// </summary>
sealed class MeshReader : AssetReader
{
    public override string ending => ".mesh";

    public override EngineObject Read(AssetSource source)
    {
        string name = Path.GetFileNameWithoutExtension(source.path);
        if (source.node["positions"].exists) return Plain(source.node, name);
        var into = new MeshBuilder();
        foreach ((_, ContentNode shape) in source.node.items) Add(into, shape);
        return into.ToMesh(name);
    }

    static void Add(MeshBuilder into, ContentNode node)
    {
        ContentNode shape = node["shape"];
        if (!Enum.TryParse(shape.text, out ShapeKind kind)) throw shape.Wrong("a shape; there are: " + string.Join(", ", Enum.GetNames<ShapeKind>()));
        var measures = new Measures(Vector(node["size"], Measures.Of(kind).size), node["round"].Float(-1), node["thick"].Float(-1), node["count"].Int(-1));
        into.part = node["part"].Int();
        into.color = Palette.Read(node["color"], Color.white);
        into.placement = Matrix.Pose(Vector(node["at"], default), Rotation.Euler(Vector(node["turn"], default)), Vector(node["scale"], Vector3.one));
        Shapes.Add(into, kind, measures);
    }

    static Mesh Plain(ContentNode node, string name)
    {
        var positions = new Vector3[node["positions"].items.Count];
        for (int i = 0; i < positions.Length; i++) positions[i] = Vector(node["positions"].items[i].value, default);
        int[] triangles = Array.ConvertAll(node["triangles"].Floats(), static f => (int)f);
        foreach (int i in triangles)
            if (i < 0 || i >= positions.Length) throw new FormatException(node["triangles"].where + ": " + i + " is no position; there are " + positions.Length + ", counted from 0");
        var mesh = new Mesh { name = name, vertices = positions, triangles = triangles };
        mesh.RecalculateNormals();
        return mesh;
    }

    static Vector3 Vector(ContentNode node, Vector3 otherwise)
    {
        if (!node.exists) return otherwise;
        float[] v = node.Floats();
        return v.Length == 3 ? new Vector3(v[0], v[1], v[2]) : throw new FormatException(node.where + ": a size or place has three numbers; write it like [1, 0.5, 2]");
    }
}
