namespace Engine;

/// <summary>Plays the draw list. Without a window there is none, and everything before it runs all the same.</summary>
abstract class DrawingDevice
{
    /// <summary>How many real pixels stand for one of the screen's.</summary>
    public float screenShare = 1;

    /// <summary>A processor does the device's work: smooth edges and shadows cost too much there.</summary>
    public abstract bool isSoftware { get; }

    /// <summary>Clears what the view's camera clears.</summary>
    public abstract void Clear(DrawView view);

    /// <summary>Clears what the view's camera clears, and draws the items up to the sky.</summary>
    public abstract void DrawOpaque(DrawView view);

    /// <summary>Draws the sky and everything after it.</summary>
    public abstract void DrawRest(DrawView view);

    /// <summary>Fills a part of a target through a material. A null source leaves the material's own picture, pass −1 plays all passes.</summary>
    public abstract void Blit(Texture source, RenderTarget destination, Rect part, Material material, int pass);

    /// <summary>Copies a part of a target, or of the screen, over the whole of another.</summary>
    public abstract void CopyPart(RenderTarget from, Rect part, RenderTarget to);

    public abstract void Clear(RenderTarget target, Color color);

    /// <summary>The pixels of a part of a target, bottom row first.</summary>
    public abstract Color32[] Read(RenderTarget target, int x, int y, int width, int height);

    /// <summary>Compiles a shader now. False when it has an error, which was logged.</summary>
    public abstract bool Compile(Shader shader);

    /// <summary>Sends a texture's pixels now.</summary>
    public abstract void Prepare(Texture texture);

    public abstract void Free(Texture texture);
    public abstract void Free(Mesh mesh);
}
