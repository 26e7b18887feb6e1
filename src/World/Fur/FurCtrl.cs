namespace Fur;

/// <summary>The fur of a thing that does not bend.</summary>
public class FurCtrl : FurCtrlBasic
{
    /// <summary>Without it the object's own.</summary>
    public MeshRenderer MeshRenderer;

    public override Renderer Renderer
    {
        get => MeshRenderer != null ? MeshRenderer : GetComponent<MeshRenderer>();
        set => MeshRenderer = value as MeshRenderer;
    }

    public override Mesh Mesh => GetComponent<MeshRenderer>().sharedMesh;
}
