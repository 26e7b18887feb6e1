/// <summary>A mesh and its cheaper stand-in. Only data.</summary>
public class OutCardMeshSimplify : Component
{
    public SkinnedMeshRenderer skin;
    public Mesh originalMesh, simplifyMesh;
}
