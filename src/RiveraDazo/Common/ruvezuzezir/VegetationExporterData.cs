namespace ruvezuzezir;

/// <summary>What a layout of plants is made from.</summary>
public class VegetationExporterData : DataAsset
{
    public Vector4 m_minMaxPoint = new(-90, -270, 1350, 1350);
    public float m_density = 0.5f;
    public GameObject[] m_treeTemplates;
    public int[] m_templateWeights;
    public int m_chunkSize = 64;
}
