namespace basetools;

/// <summary>Attribute names that carry an object's name and id and never become properties.</summary>
public static class CReserveKey
{
    public const string NodeId = "_r_nid_";
    public const string NodeName = "_r_nname_";

    public static bool IsReserveKey(string strKey) => strKey is NodeId or NodeName;
}
