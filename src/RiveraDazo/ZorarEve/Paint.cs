namespace ZorarEve;

/// <summary>A splat that waits to be drawn.</summary>
public class Paint
{
    /// <summary>From the world into the splat, which fills a box of size 1 around its origin.</summary>
    public Matrix paintMatrix;
    public Vector4 channelMask;

    /// <summary>Size and place of its cell in the atlas.</summary>
    public Vector4 scaleBias;
    public Brush brush;
}
