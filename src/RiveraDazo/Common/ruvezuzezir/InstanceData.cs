namespace ruvezuzezir;

/// <summary>Where a battlefield's plants stand, for each level of detail and chunk by chunk.</summary>
public class InstanceData : DataAsset
{
    public List<LODData> m_lodDataLst = new();
    public List<Mesh> m_meshLst = new();
    public List<Material> m_matLst = new();
    public Vector3 m_chunkSize = new(64, 10, 64);
}
