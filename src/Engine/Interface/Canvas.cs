namespace Engine;

/// <summary>The sheet that interface elements are drawn on: over the screen, before a camera, or in the world.</summary>
public sealed partial class Canvas : Renderer
{
    public override Bounds bounds => default;
    protected internal override bool drawnAsOne => true;
    protected internal override void Draw(DrawCollector into) { }
}
