namespace PimzoParkInc;

/// <summary>How a level editor shows something. The game does not read it.</summary>
[Serializable]
public class EditorTexture
{
    public Texture texture;
    public float horizontalOffset, verticalOffset;
}
