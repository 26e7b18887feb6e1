namespace basetools.DataCenterLite;

/// <summary>Names and widths of the base types, by type id.</summary>
public static class CBasetype
{
    static readonly string[] ormNames = ["int8", "int16", "int32", "int64", "uint8", "uint16", "uint32", "uint64", "float", "double", "data", "string"];
    static readonly string[] csNames = ["sbyte", "short", "int", "long", "byte", "ushort", "uint", "ulong", "float", "double", "byte []", "string"];

    // A text is an offset into the variable area.
    static readonly int[] widths = [1, 2, 4, 8, 1, 2, 4, 8, 4, 8, 1, 4];

    public static string GetOrmTypeName(EN_DATATYPE_ID id) => ormNames[(int)id];
    public static string GetCSTypeName(EN_DATATYPE_ID id) => csNames[(int)id];
    public static int GetTypeWidth(EN_DATATYPE_ID id) => widths[(int)id];
}
