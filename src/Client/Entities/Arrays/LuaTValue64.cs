using System.Runtime.InteropServices;

/// <summary>One value in the memory of standard 64-bit Lua.</summary>
[StructLayout(LayoutKind.Explicit, Size = 16)]
public struct LuaTValue64
{
    [FieldOffset(0)] public double n;
    [FieldOffset(0)] public ulong u64;
    [FieldOffset(8)] public int tt_;
}
