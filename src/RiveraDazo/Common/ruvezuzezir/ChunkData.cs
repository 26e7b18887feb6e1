namespace ruvezuzezir;

[Serializable]
public class ChunkData
{
    public int m_chunkIndex;

    /// <summary>X and Z of its centre.</summary>
    public Vector2 m_chunkPosition;
    public List<ItemData> m_itemDataLst = new();
}
