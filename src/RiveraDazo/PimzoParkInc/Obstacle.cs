namespace PimzoParkInc;

/// <summary>A type of obstacle. Its model has the same place in the surroundings' list as this has in the database.</summary>
public class Obstacle : DataAsset
{
    public DuoInt size = new(1, 1);
    public EditorTexture editorTexture;
}
