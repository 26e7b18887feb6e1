namespace RiveraDazo.ZadeDud;

/// <summary>The player has touched a pickup.</summary>
/// <param name="totalNum">Its number; 0 of a magnet.</param>
public record struct ItemStartMsgPackage(int totalNum, ItemType type, AddItemType AddItemType, Vector3 Pos, BaseItem item)
{
    public ItemStartMsgPackage(int totalNum, ItemType type, Vector3 Pos, BaseItem item) : this(totalNum, type, AddItemType.None, Pos, item) { }

    /// <summary>What becomes of a fish's number.</summary>
    public readonly int Apply(int fight) => AddItemType switch { AddItemType.Add => fight + totalNum, AddItemType.Multiply => fight * totalNum, _ => fight };
}
