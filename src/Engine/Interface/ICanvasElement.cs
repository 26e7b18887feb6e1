namespace Engine;

/// <summary>Something that takes part when canvases are brought up to date, after it asked for it in <see cref="CanvasUpdate"/>.</summary>
public interface ICanvasElement
{
    Transform transform { get; }
    void Rebuild(CanvasStep executing);
    void LayoutComplete();
    void GraphicUpdateComplete();
}
