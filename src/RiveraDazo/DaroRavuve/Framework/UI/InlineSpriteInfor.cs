namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>A picture at its place in a text.</summary>
[Serializable]
public class InlineSpriteInfor
{
    /// <summary>Its lower left corner.</summary>
    public Vector3 textpos;

    /// <summary>Lower left, upper right, lower right, upper left.</summary>
    public Vector3[] vertices;
    public Vector2[] uv;

    /// <summary>Counted through all pictures of the text; filled in when it is drawn.</summary>
    public int[] triangles;
}
