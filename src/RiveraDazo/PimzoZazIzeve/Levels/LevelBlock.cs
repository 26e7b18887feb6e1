using ZAZIzeves.Scripts.Items;

namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>What the level's author put into one cell.</summary>
[Serializable]
public class LevelBlock
{
    public BlocksTypes type;

    /// <summary>Of the item, or of the cover. The pool knows it by its name.</summary>
    public GameObject prefab;
    public int color;
    public Texture icon;

    /// <summary>How many layers a layered block begins with.</summary>
    public int layer;

    /// <summary>Lies over the item.</summary>
    public GameObject overlapBlockObject;
    public Texture[] layers = [];
    public Vector2Int size = Vector2Int.one;
    public EditorIconTypes secondClick;
    public bool rotate;
}
