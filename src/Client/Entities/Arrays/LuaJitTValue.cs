using System.Runtime.InteropServices;

/// <summary>One value in LuaJIT's memory; <see cref="LuaJitType"/> tells what it holds.</summary>
[StructLayout(LayoutKind.Explicit)]
public struct LuaJitTValue
{
    [FieldOffset(0)] public ulong u64;
    [FieldOffset(0)] public double n;
    [FieldOffset(0)] public int i;
    [FieldOffset(0)] public long it64;
    [FieldOffset(4)] public int it;
}
