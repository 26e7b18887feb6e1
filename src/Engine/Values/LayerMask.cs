/*
 * Wraps an int whose bit n stands for layer n, with names looked up in Layers.
 */
namespace Engine;

/// <summary>A set of the 32 object layers, one bit each.</summary>
public struct LayerMask
{
    public int value;

    public static implicit operator int(LayerMask mask) => mask.value;
    public static implicit operator LayerMask(int value) => new() { value = value };

    public static int NameToLayer(string name) => Layers.Number(name);
    public static string LayerToName(int layer) => Layers.Name(layer);

    /// <summary>
    /// Names whose number is negative are skipped; layers 0 and 3 give 1 | 8 = 9.
    /// </summary>
    public static int GetMask(params string[] names)
    {
        int mask = 0;
        foreach (string name in names)
            if (Layers.Number(name) is >= 0 and var layer) mask |= 1 << layer;
        return mask;
    }
}
