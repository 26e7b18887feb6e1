/*
 * Reads the value types that content writes as bare lists, numbers or names. ValueReader.Read asks
 * TryRead before it treats a value as a record, and goes on with its own rules when the answer is
 * false. The helpers check the count of a list before TryRead takes its numbers by index. Layer
 * turns a name into its number, both for the bits of a mask and for the layer of an object in
 * TreeReader.
 */
namespace Engine;

/// <summary>The short forms of vectors, colours and the like: [1, 2, 3] instead of {x: 1, y: 2, z: 3}.</summary>
static class Structs
{
    /// <summary>
    /// False means only that the type is none of these; a badly written value of a known type
    /// throws instead.
    /// </summary>
    public static bool TryRead(ContentNode node, Type type, out object value)
    {
        value = null;
        if (type == typeof(Color)) value = node.Color(Color.white);
        else if (type == typeof(Color32)) value = (Color32)node.Color(Color.white);
        else if (type == typeof(LayerMask)) value = (LayerMask)Mask(node);
        else if (type == typeof(Vector2)) { float[] v = Numbers(node, 2); value = new Vector2(v[0], v[1]); }
        else if (type == typeof(Vector3))
        {
            // Flat things may leave out their depth.
            float[] v = node.items.Count == 2 ? [.. Numbers(node, 2), 0] : Numbers(node, 3);
            value = new Vector3(v[0], v[1], v[2]);
        }
        else if (type == typeof(Vector4)) { float[] v = Numbers(node, 4); value = new Vector4(v[0], v[1], v[2], v[3]); }
        else if (type == typeof(Vector2Int)) { int[] v = Wholes(node, 2); value = new Vector2Int(v[0], v[1]); }
        else if (type == typeof(Vector3Int)) { int[] v = Wholes(node, 3); value = new Vector3Int(v[0], v[1], v[2]); }
        else if (type == typeof(Rect)) { float[] v = Numbers(node, 4); value = new Rect(v[0], v[1], v[2], v[3]); }
        else if (type == typeof(Rotation))
        {
            // A single number turns in the plane of the screen.
            if (node.text is not null) value = Rotation.Euler(0, 0, node.Float());
            else { float[] v = Numbers(node, 3); value = Rotation.Euler(v[0], v[1], v[2]); }
        }
        // A boxed struct is never null, so null here means that no branch matched.
        return value is not null;
    }

    static float[] Numbers(ContentNode node, int count) => node.items.Count == count ? node.Floats() : throw node.Wrong("a list of " + count + " numbers");
    static int[] Wholes(ContentNode node, int count) => node.items.Count == count ? node.items.Select(i => i.value.Int()).ToArray() : throw node.Wrong("a list of " + count + " whole numbers");

    static int Mask(ContentNode node)
    {
        // All 32 bits set.
        if (node.text == "all") return -1;
        int mask = 0;
        // A single name is treated as a list of one. Layers 0 and 3 give 1 | 8 = 9; an empty list
        // gives 0, no layer.
        foreach (ContentNode name in node.text is { Length: > 0 } ? [node] : node.items.Select(i => i.value))
            mask |= 1 << Layer(name);
        return mask;
    }

    /// <summary>The number of a layer that content names.</summary>
    public static int Layer(ContentNode node) => Layers.Number(node.Text()) is >= 0 and var number ? number
        : throw new FormatException(node.where + ": there is no layer '" + node.text + "'" + Nearest.Hint(node.Text(), Enumerable.Range(0, 32).Select(Layers.Name)));
}
