namespace BrushStrokeEnter;

/// <summary>A level: eight rows of eight cells, from the top left. 0 is no cell, 1 a free one, 2 the start, 3 one under a block.</summary>
[Serializable]
public class MapSheet
{
    static readonly Dictionary<uint, MapSheet> dictionary = new();

    public uint Id;
    public string Maps = "";

    public static MapSheet Get(uint Id) => dictionary[Id];
    public static Dictionary<uint, MapSheet> GetDictionary() => dictionary;
}
