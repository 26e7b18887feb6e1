namespace Engine;

/// <summary>
/// How the pixels of a pass meet those that are there. The numbers are those that materials keep: blend 0 zero, 1 one,
/// 5 source alpha, 10 one minus source alpha; comparison 1 never to 8 always; stencil operation 0 keep, 1 zero, 2 replace.
/// </summary>
struct PassStates
{
    public int sourceBlend, targetBlend;
    public bool depthWrite;
    public int depthTest;

    /// <summary>0 draws both sides, 1 leaves the front out, 2 the back.</summary>
    public int cull;
    public int stencil, stencilTest, stencilOperation, stencilReadMask, stencilWriteMask;

    /// <summary>Bits: 8 red, 4 green, 2 blue, 1 alpha.</summary>
    public int colorMask;

    /// <summary>Moves the depth towards the viewer, so that shadows and decals win over what they lie on.</summary>
    public float depthOffset;

    public static PassStates Opaque => new()
    {
        sourceBlend = 1, targetBlend = 0, depthWrite = true, depthTest = 4, cull = 2,
        stencilTest = 8, stencilReadMask = 255, stencilWriteMask = 255, colorMask = 15,
    };
}
