namespace DadorevUvurazEnter;

/// <summary>A kind of bubble. Level files name it by its place in the catalogue.</summary>
[Serializable]
public class ItemKind
{
    public Sprite sprite;
    public ItemColor color;
    public ItemTypes itemType;
    public Powerups powerUp;

    /// <summary>The decoration.</summary>
    public GameObject prefab;
    public ApplyingPrefabTypes applyingPrefab;

    /// <summary>Shown when a breakable bubble opens.</summary>
    public GameObject onDestroyEffect;

    /// <summary>What a breakable bubble turns into, by its place in the catalogue; below 1 it pops.</summary>
    public int appearBallAfterDestroyNum;

    public ItemKind() { }

    public ItemKind(Sprite sprite, ItemColor color, ItemTypes itemType) => (this.sprite, this.color, this.itemType) = (sprite, color, itemType);

    public ItemKind GetNextBallAfterDestroy() => LevelEditorBase.THIS.items[appearBallAfterDestroyNum];
}
