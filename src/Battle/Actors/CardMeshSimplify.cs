namespace Ostrel.Battle;

/// <summary>A mesh and its cheaper stand-in.</summary>
[ScriptSlots]
public class CardMeshSimplify : Component
{
    public SkinnedMeshRenderer skin;
    public Mesh originalMesh;
    public Mesh simplifyMesh;

    public void SetMeshSimplify(bool useMeshSimplify) { }
}
