namespace KnifeKing;

/// <summary>Something with an edge.</summary>
public class CutterBehaviour : Component
{
    /// <summary>The last one is gone: nothing cuts any more.</summary>
    public static bool ApplicationHasQuit;

    /// <summary>Parts a thing along a plane of the world. One that the plane passes by stays whole.</summary>
    public void Cut(MeshTarget target, Vector3 point, Vector3 normal, Action<Info> onCut = null, Action<Info, GameObject[]> onCreated = null, object userData = null)
    {
        if (target == null || ApplicationHasQuit || !KnifeKingEnter.threadFlag) return;
        Transform place = target.transform;
        // Directions shrink where places grow.
        Vector3 scale = place.lossyScale, turned = place.InverseTransformDirection(normal);
        var plane = new Plane(new Vector3(turned.x * scale.x, turned.y * scale.y, turned.z * scale.z).normalized, place.InverseTransformPoint(point));
        var info = new Info(target, plane, onCut, onCreated, userData);
        if (!info.TargetVirtualMesh.Cut(plane, out Mesh right, out Mesh left)) return;
        info.CreatedMeshes = [right, left];
        info.LocalFaceCenters.Add(CenterOfFace(right));
        info.OnCutCallback?.Invoke(info);
        GameObject[] pieces = MeshCreation.CreateObjects(info);
        info.OnCreatedCallback?.Invoke(info, pieces);
        Destroy(target.root != null ? target.root : target.gameObject);
    }

    /// <summary>The new face is the last part of a piece.</summary>
    static Vector3 CenterOfFace(Mesh piece)
    {
        Vector3[] points = piece.vertices;
        int[] corners = piece.GetTriangles(piece.partCount - 1);
        Vector3 sum = Vector3.zero;
        foreach (int corner in corners) sum += points[corner];
        return corners.Length == 0 ? sum : sum / corners.Length;
    }
}
