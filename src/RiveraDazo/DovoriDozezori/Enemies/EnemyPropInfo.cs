namespace DovoriDozezoriEnter;

/// <summary>All kinds of enemies of a level.</summary>
[Serializable]
public class EnemyPropInfo
{
    /// <summary>The level's key.</summary>
    public string lv = "";
    public List<EnemyPropItem> nemyPropItemList = new();
    public int groundTpye, groundColor, allTime;
}
