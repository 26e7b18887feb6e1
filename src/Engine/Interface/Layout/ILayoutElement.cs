namespace Engine;

/// <summary>Something that says how much space it wants. Negative sizes mean "no opinion".</summary>
public interface ILayoutElement
{
    void CalculateLayoutInputHorizontal();
    void CalculateLayoutInputVertical();
    float minWidth { get; }
    float preferredWidth { get; }
    float flexibleWidth { get; }
    float minHeight { get; }
    float preferredHeight { get; }
    float flexibleHeight { get; }

    /// <summary>Of several on one object the highest counts.</summary>
    int layoutPriority { get; }
}
