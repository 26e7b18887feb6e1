using System.Runtime.InteropServices;

/// <summary>The head of a table in LuaJIT's memory.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct LuaJitGCtabGC64
{
    public nint nextgc;
    public ulong masks;

    /// <summary>Of element 0, which scripts rarely use.</summary>
    public nint array;
    public nint gclist, metatable, node;

    /// <summary>How many elements there are, with number 0.</summary>
    public uint asize;
    public uint hmask;
    public nint freetop;
}
