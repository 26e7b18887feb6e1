namespace KnifeKing;

/// <summary>Makes objects of what a cut has left.</summary>
public static class MeshCreation
{
    /// <summary>A piece with fewer points is a sliver that nobody sees: it becomes no object.</summary>
    const int LeastPoints = 8;

    /// <param name="bindposes">None for a mesh without bones.</param>
    public static void GetMeshInfo(MeshTarget target, out Mesh mesh, out Matrix[] bindposes)
    {
        bool hasBones = target.TryGetComponent(out SkinnedMeshRenderer skinned);
        mesh = hasBones ? skinned.sharedMesh : target.GetComponent<MeshRenderer>().sharedMesh;
        bindposes = hasBones ? mesh.bindPoses : [];
    }

    /// <summary>One object for each piece, which the level lets fly apart.</summary>
    public static GameObject[] CreateObjects(Info info)
    {
        var level = KnifeKingLevelEnter.Ins;
        Transform whole = info.MeshTarget.transform;
        var thing = whole.GetComponent<ColliderThing>();
        Material skin = whole.GetComponent<Renderer>().sharedMaterial;
        Material face = thing.useDefaultMat ? skin : level.RandomColor();
        var pieces = new List<GameObject>();
        foreach ((int i, Mesh mesh) in info.CreatedMeshes.Index())
        {
            if (mesh.vertexCount < LeastPoints) continue;
            var piece = new GameObject(whole.name + " " + i, typeof(MeshRenderer), typeof(BoxCollider)) { layer = Layers.Cut };
            piece.transform.SetPose(whole.position, whole.rotation);
            piece.transform.localScale = whole.lossyScale;
            var shown = piece.GetComponent<MeshRenderer>();
            shown.sharedMesh = mesh;
            shown.sharedMaterials = [.. Enumerable.Repeat(skin, mesh.partCount - 1), face];
            var body = piece.GetComponent<BoxCollider>();
            (body.center, body.size, body.isTrigger) = (mesh.bounds.center, mesh.bounds.size, true);
            pieces.Add(piece);
            level.SetCutterParent(piece, thing.leftStatic, i, whole.parent, thing.thingType);
        }
        return [.. pieces];
    }
}
