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
            if (_NativeDirty) TakePose();
            _NativeDirty = false;
            return _FurMesh;
        }
    }

    void TakePose()
    {
        SkinnedMeshRenderer.BakeMesh(_FurMesh);
        // The pose has its scale in it, and the shells get that of the object again.
        Vector3 scale = SkinnedMeshRenderer.transform.lossyScale;
        if (scale == Vector3.one || scale.x * scale.y * scale.z == 0) return;
        Vector3[] points = _FurMesh.vertices;
        for (int i = 0; i < points.Length; i++) points[i] = new Vector3(points[i].x / scale.x, points[i].y / scale.y, points[i].z / scale.z);
        _FurMesh.vertices = points;
        _FurMesh.RecalculateBounds();
    }

    public override void OnDestroy()
    {
        if (_FurMesh != null) Destroy(_FurMesh);
    }
}
