/*
 * Lays out a view's values in declared order to match the shader's block, ending with 16 * 3 = 48
 * lamp vectors that stand inline, not behind a reference.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The block "View" of Shaders/prelude.glsl, member for member.</summary>
[StructLayout(LayoutKind.Sequential)]
struct GlViewValues
{
    public const int MostLamps = 16;

    public Matrix toClip, toCamera, toShadow;
    public Vector4 eye, gaze, skyRight, skyUp, size, time, sunDirection, sunColor, skyLight, groundLight, shine, fogColor, fogValues, shadowValues;
    public Lamps lamps;

    [InlineArray(MostLamps * 3)]
    public struct Lamps { Vector4 first; }
}
