namespace Engine;

/// <summary>Sets the sizes of its children, first all widths, then all heights.</summary>
public interface ILayoutController
{
    void SetLayoutHorizontal();
    void SetLayoutVertical();
}
