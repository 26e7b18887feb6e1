/*
 * Turns the content of a mesh file into a Mesh by one of two ways. Plain takes over listed
 * positions and triangles, while Build lets a MeshBuilder collect one shape after the other, with
 * Add translating each shape's settings. Read picks the way once and sends the morphs down the
 * same one, so that they are made like the mesh they belong to.
 */
using System.IO;

namespace Engine;

/// <summary>
/// Reads ".mesh" files: a list of shapes that become one mesh with their colours in its points, the same as <c>shapes</c>
/// with the places of <c>bones</c> (and with <c>merge</c>, the metres within which the points of a shape become one, for what
/// is seen from afar), or the plain lists <c>positions</c> and <c>triangles</c>, of which <c>parts</c> has one for each material. <c>morphs</c> repeat <c>shapes</c> or
/// <c>positions</c> as they are at 100 percent.
/// </summary>
sealed class MeshReader : AssetReader
{
    public override string ending => ".mesh";

    public override EngineObject Read(AssetSource source) => source.Once(() => Read(source.path, source.node));

    static Mesh Read(string path, ContentNode node)
    {
        string name = Path.GetFileNameWithoutExtension(path);
        ContentNode shapes = node["shapes"];
        // Positions win where both forms are present. Without a shapes entry the node itself is
        // taken as the list of shapes.
        bool isPlain = node["positions"].exists;
        Mesh mesh = isPlain ? Plain(node, node["positions"], name) : Build(node, shapes.exists ? shapes : node, name);
        foreach ((_, ContentNode morph) in node["morphs"].items)
        {
            // The morph is built with the bones, merge and triangles of the main node. An
            // ArgumentException on the way is passed on as a FormatException that says which morph
            // it was.
            try { mesh.AddMorph(isPlain ? Plain(node, morph, name) : Build(node, morph, name)); }
            catch (ArgumentException e) { throw new FormatException(morph.where + ": " + e.Message); }
        }
        return mesh;
    }

    static Mesh Build(ContentNode node, ContentNode shapes, string name)
    {
        ContentNode skeleton = node["bones"];
        // Null and not an empty list when there are no bones, since the builder keeps weights and
        // bind poses for any list it gets.
        var into = new MeshBuilder(skeleton.exists ? [.. skeleton.items.Select(b => Vector(b.value, default))] : null);
        var bones = new List<string>();
        // In the same order as the places given to the builder, so the index of a name is the
        // number of its bone.
        foreach ((string bone, _) in skeleton.items) bones.Add(bone);
        float merge = node["merge"].Float();
        foreach ((_, ContentNode shape) in shapes.items)
        {
            int first = into.count;
            Add(into, shape, bones);
            // Merging starts at this shape's first point, so shapes that touch are not fused with
            // each other.
            if (merge > 0) into.Merge(first, merge);
        }
        return into.ToMesh(name);
    }

    static void Add(MeshBuilder into, ContentNode node, List<string> skeleton)
    {
        ContentNode color = node["color"], bone = node["bone"];
        // Exactly two entries are a low and a high colour; anything else is read as a single
        // colour that serves for both.
        Color low = Palette.Read(color.items.Count == 2 ? color.items[0].value : color, Color.white);
        Color high = color.items.Count == 2 ? Palette.Read(color.items[1].value, Color.white) : low;
        // No bone, a single name or a list of names; an unknown name fails with the known ones
        // listed.
        int[] bones = !bone.exists ? [] : bone.text is not null ? [Bone(bone)] : [.. bone.items.Select(b => Bone(b.value))];
        int Bone(ContentNode b) => skeleton.IndexOf(b.text) is >= 0 and var found ? found : throw b.Wrong("a bone; there are: " + string.Join(", ", skeleton));

        // The builder applies these to points added afterwards, so they come before any geometry.
        // Each shape sets all four, and nothing carries over from the one before.
        into.part = node["part"].Int();
        into.color = low;
        into.bone = bones.Length > 0 ? new BoneWeight(bones[0]) : default;
        into.placement = Matrix.Pose(Vector(node["at"], default), Rotation.Euler(Vector(node["turn"], default)), Vector(node["scale"], Vector3.one));
        if (node["path"].exists)
        {
            Vector4[] path = [.. node["path"].items.Select(p => p.value.Floats() is { Length: 4 } v ? new Vector4(v[0], v[1], v[2], v[3]) : throw p.value.Wrong("a place and a radius; write it like [0, 1, 0, 0.2]"))];
            if (path.Length < 2) throw node["path"].Wrong("a path; it needs two points or more");
            // The callback changes the builder's colour and bone by the share of the path. With
            // one bone or none, the bone set above stays. A count outside 3 to 1000 is moved to
            // the nearer limit.
            Shapes.Sweep(into, path, Math.Clamp(node["count"].Int(12), 3, 1000), node["flat"].Float(1), share =>
            {
                into.color = Color.Lerp(low, high, share);
                if (bones.Length > 1) into.bone = Between(bones, share);
            });
            return;
        }
        // Remembered before the shape is added, so that Shade colours its points only.
        int first = into.count;
        ContentNode shape = node["shape"];
        if (!Enum.TryParse(shape.text, out ShapeKind kind)) throw shape.Wrong("a shape; there are: " + string.Join(", ", Enum.GetNames<ShapeKind>()));
        // What is not given is passed on as -1, except the size, which falls back to that of the
        // kind.
        var measures = new Measures(Vector(node["size"], Measures.Of(kind).size), node["round"].Float(-1), node["thick"].Float(-1), node["count"].Int(-1));
        Shapes.Add(into, kind, measures);
        if (color.items.Count == 2) into.Shade(first, low, high);
    }

    /// <summary>Bones share a path evenly and meet softly.</summary>
    static BoneWeight Between(int[] bones, float share)
    {
        // Each bone has its middle at an even step, and only the central 0.6 between two middles
        // blends. With two bones, share 0.25 is all the first, 0.5 is half of each. Beyond the
        // last middle both entries name the same bone, and the weights still add up to 1.
        float place = share * bones.Length - 0.5f;
        int from = Math.Clamp((int)MathF.Floor(place), 0, bones.Length - 1), to = Math.Min(from + 1, bones.Length - 1);
        float next = Maths.SmoothStep(0, 1, (Maths.Clamp01(place - from) - 0.2f) / 0.6f);
        return new BoneWeight { bone0 = bones[from], weight0 = 1 - next, bone1 = bones[to], weight1 = next };
    }

    static Mesh Plain(ContentNode node, ContentNode places, string name)
    {
        var positions = new Vector3[places.items.Count];
        for (int i = 0; i < positions.Length; i++) positions[i] = Vector(places.items[i].value, default);
        // Without parts, the one triangles list becomes the only part.
        ContentNode[] parts = node["parts"].exists ? [.. node["parts"].items.Select(p => p.value)] : [node["triangles"]];
        var mesh = new Mesh { name = name, vertices = positions, partCount = parts.Length };
        foreach ((int part, ContentNode corners) in parts.Index())
        {
            int[] triangles = Array.ConvertAll(corners.Floats(), static f => (int)f);
            // Checked here so that the message can name the list and the number; a morph with too
            // few positions fails here too.
            foreach (int i in triangles)
                if (i < 0 || i >= positions.Length) throw new FormatException(corners.where + ": " + i + " is no position; there are " + positions.Length + ", counted from 0");
            mesh.SetTriangles(triangles, part);
        }
        // Comes after all parts are set, because the normals depend on the triangles.
        mesh.RecalculateNormals();
        return mesh;
    }

    /// <summary>
    /// Only a missing node gives the fallback; one that is there must have exactly three numbers.
    /// </summary>
    static Vector3 Vector(ContentNode node, Vector3 otherwise)
    {
        if (!node.exists) return otherwise;
        float[] v = node.Floats();
        return v.Length == 3 ? new Vector3(v[0], v[1], v[2]) : throw new FormatException(node.where + ": a size or place has three numbers; write it like [1, 0.5, 2]");
    }
}
