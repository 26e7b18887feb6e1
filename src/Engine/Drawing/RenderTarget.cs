namespace Engine;

/// <summary>A texture that cameras and image effects draw into.</summary>
public sealed partial class RenderTarget : Texture
{
    public RenderTarget(int width, int height) { this.width = width; this.height = height; }

    public override int width { get; }
    public override int height { get; }
}
