using System.Runtime.InteropServices;

/// <summary>One value in the memory of standard 32-bit Lua.</summary>
[StructLayout(LayoutKind.Explicit)]
public struct LuaTValue32
{
    [FieldOffset(0)] public int i;
    [FieldOffset(0)] public float f;
    [FieldOffset(0)] public int gc;
    [FieldOffset(0)] public int b;
    [FieldOffset(0)] public int n;
    [FieldOffset(4)] public int tt_;
}
