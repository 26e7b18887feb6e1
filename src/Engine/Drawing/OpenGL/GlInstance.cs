using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What differs between neighbours that are drawn in one call: the first three rows of the placement, the colour, the lamps.</summary>
[StructLayout(LayoutKind.Sequential)]
struct GlInstance
{
    public Vector4 row0, row1, row2;
    public Color32 tint;

    /// <summary>Numbers of the nearest lamps, one a byte; 255 is none. The last one's upper two bits are 10 where no shadow falls.</summary>
    public uint lamps;

    public static uint WithoutShadows(uint lamps) => lamps & 0x3fffffff | 0x80000000;
}
