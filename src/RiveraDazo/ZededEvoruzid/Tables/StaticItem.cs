namespace ZizedOzoziru.QoppGame;

/// <summary>A row of a <see cref="StaticTable{T,TItem}"/>.</summary>
[Serializable]
public abstract class StaticItem
{
    public int id;
}
