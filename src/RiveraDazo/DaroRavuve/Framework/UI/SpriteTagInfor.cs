namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>A picture that a text asks for.</summary>
[Serializable]
public class SpriteTagInfor
{
    public string name;

    /// <summary>Where its tag begins in the text.</summary>
    public int index;
    public Vector2 size;
}
