namespace KnifeKing;

/// <summary>One cut: what is cut, where, and what became of it.</summary>
public class Info
{
    public MeshTarget MeshTarget;

    /// <summary>In the target's own space.</summary>
    public Plane Plane;
    public Mesh TargetOriginalMesh;
    public VirtualMesh TargetVirtualMesh;
    public Matrix[] Bindposes;

    /// <summary>None until the cut; then the piece where the plane's normal points, and the other one.</summary>
    public Mesh[] CreatedMeshes = [];

    /// <summary>The middle of each new face, in the target's own space.</summary>
    public List<Vector3> LocalFaceCenters = new();
    public Action<Info> OnCutCallback;

    /// <summary>Gets the pieces, too.</summary>
    public Action<Info, GameObject[]> OnCreatedCallback;

    /// <summary>Whatever the caller wants to find in the callbacks.</summary>
    public object BoxedUserData;

    public Info(MeshTarget target, Plane plane, Action<Info> onCut, Action<Info, GameObject[]> onCreated, object userData)
    {
        (MeshTarget, Plane, OnCutCallback, OnCreatedCallback, BoxedUserData) = (target, plane, onCut, onCreated, userData);
        MeshCreation.GetMeshInfo(target, out TargetOriginalMesh, out Bindposes);
        TargetVirtualMesh = new VirtualMesh(TargetOriginalMesh);
    }

    public List<Vector3> GetWorldFaceCenters() => LocalFaceCenters.ConvertAll(MeshTarget.transform.TransformPoint);
}
