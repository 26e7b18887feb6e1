using System.Runtime.InteropServices;

/// <summary>The head of a table in the memory of standard Lua.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct LuaTableRawDef
{
    public nint next;
    public ulong bytes;
    public nint metatable;

    /// <summary>Of element 1.</summary>
    public nint array;
    public nint node, lastfree, gclist;
    public int sizearray;
}
