/*
 * Switches a skinned mesh between its full and its cheaper form, as Card.SetSimplifyMesh asks.
 */
namespace Ostrel.Battle;

/// <summary>A mesh and its cheaper stand-in.</summary>
[ScriptSlots]
public class CardMeshSimplify : Component
{
    public SkinnedMeshRenderer skin;
    public Mesh originalMesh;
    public Mesh simplifyMesh;

    public void SetMeshSimplify(bool useMeshSimplify)
    {
        if (skin == null) skin = GetComponent<SkinnedMeshRenderer>();
        if (skin == null) return;
        // Without a cheaper mesh the original is used; without either, the present one stays.
        if (useMeshSimplify && simplifyMesh != null) skin.sharedMesh = simplifyMesh;
        else if (originalMesh != null) skin.sharedMesh = originalMesh;
    }
}
