namespace ruvezuzezir;

/// <summary>Items of one mesh and material, drawn in one call.</summary>
public class InstanceRenderData
{
    public Mesh m_mesh;
    public Material m_material;
    public List<Matrix> m_matrix = new();
}
