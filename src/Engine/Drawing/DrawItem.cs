namespace Engine;

/// <summary>One mesh part with one material at one place: a line of the draw list, which tests read and the device plays.</summary>
public struct DrawItem
{
    /// <summary>Who asked for it; null for single draws.</summary>
    public Renderer renderer;
    public Mesh mesh;
    public int part;
    public Material material;

    /// <summary>The renderer's own values, or null.</summary>
    public MaterialBlock block;
    public Matrix placement;

    /// <summary>Multiplied with the material's colour; neighbours that differ only here and in place become one draw.</summary>
    public Color tint;

    /// <summary>Cut to this rectangle of screen pixels, when it has a size.</summary>
    public Rect clip;

    /// <summary>Where the rectangle is turned, also cut at its four sides: planes in the world that look inwards. Else null.</summary>
    public Vector4[] sides;

    /// <summary>Many copies in one call; else null.</summary>
    public MeshInstances instances;

    /// <summary>0: all passes of the shader, else this one, counted from 1.</summary>
    internal int onlyPass;
}
