namespace PimzoParkInc;

/// <summary>A type of car.</summary>
public class MovableObject : DataAsset
{
    /// <summary>Of its model in the selected skin.</summary>
    public int index;
    public DuoInt size = new(1, 2);
    public EditorTexture editorTexture;
}
