namespace ruvezuzezir;

[Serializable]
public class LODData
{
    public int m_lodIndex;

    /// <summary>All levels have the same chunks, numbered from 0 in the order of the first level.</summary>
    public List<ChunkData> m_chunkDataLst = new();
}
