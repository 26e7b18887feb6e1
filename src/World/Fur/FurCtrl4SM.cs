namespace Fur;

/// <summary>The fur of a figure, drawn on a snapshot of its pose.</summary>
public class FurCtrl4SM : FurCtrlBasic
{
    public SkinnedMeshRenderer SkinnedMeshRenderer;

    /// <summary>The pose has to be taken anew.</summary>
    public bool _NativeDirty = true;
    Mesh _FurMesh;

    public override Renderer Renderer
    {
        get => SkinnedMeshRenderer != null ? SkinnedMeshRenderer : GetComponent<SkinnedMeshRenderer>();
        set => SkinnedMeshRenderer = value as SkinnedMeshRenderer;
    }

    public override Mesh Mesh
    {
        get
        {
            if (_FurMesh == null) _FurMesh = new Mesh { name = "fur" };
            if (SkinnedMeshRenderer == null) return _FurMesh;
            SkinnedMeshRenderer.enabled = false;
            if (_NativeDirty) SkinnedMeshRenderer.BakeMesh(_FurMesh);
            _NativeDirty = false;
            return _FurMesh;
        }
    }

    public override void OnDestroy()
    {
        if (_FurMesh != null) Destroy(_FurMesh);
    }
}
