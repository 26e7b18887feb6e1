namespace Engine;

/// <summary>
/// How the pixels of a pass meet those that are there. The numbers are those that materials keep: blend 0 zero, 1 one,
/// 5 source alpha, 10 one minus source alpha; comparison 1 never to 8 always; stencil operation 0 keep, 1 zero, 2 replace.
/// </summary>
record struct PassStates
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

    /// <summary>Names that change a state when a shader declares them.</summary>
    static readonly int[] names = Array.ConvertAll(
        ["_SrcBlend", "_DstBlend", "_ZWrite", "_ZTest", "_Cull", "_Stencil", "_StencilComp", "_StencilOp", "_StencilReadMask", "_StencilWriteMask", "_ColorMask"],
        PropertyName.Id);

    /// <summary>With what a material says about them.</summary>
    public readonly PassStates For(Material material)
    {
        PassStates s = this;
        Shader shader = material.usedShader;
        if (!shader.drivesStates) return s;
        for (int i = 0; i < names.Length; i++)
        {
            if (!shader.HasProperty(names[i])) continue;
            int value = material.GetInt(names[i]);
            switch (i)
            {
                case 0: s.sourceBlend = value; break;
                case 1: s.targetBlend = value; break;
                case 2: s.depthWrite = value != 0; break;
                case 3: s.depthTest = value; break;
                case 4: s.cull = value; break;
                case 5: s.stencil = value; break;
                case 6: s.stencilTest = value; break;
                case 7: s.stencilOperation = value; break;
                case 8: s.stencilReadMask = value; break;
                case 9: s.stencilWriteMask = value; break;
                default: s.colorMask = value; break;
            }
        }
        return s;
    }

    public static bool Drives(string name) => Array.IndexOf(names, PropertyName.Id(name)) >= 0;
}
