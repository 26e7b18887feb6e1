namespace CutPicture;

public static class CreateMesh
{
    /// <summary>Makes the first piece: the whole picture as a mesh that can be cut.</summary>
    /// <param name="obj">Shows the picture as a sprite; hide that afterwards, or it is seen through the cuts.</param>
    /// <param name="parent">Gets the pieces.</param>
    public static void CreateSpriteMesh(GameObject obj, Transform parent)
    {
        SpiltManager.instance.meshObjParent = parent;
        var picture = obj.GetComponent<SpriteRenderer>();
        Mesh flat = picture.sprite.mesh;

        var piece = new GameObject("MeshObj");
        piece.transform.SetParent(parent);
        piece.transform.position = Vector3.zero;
        piece.transform.localScale = Vector3.one;
        var shown = piece.AddComponent<MeshRenderer>();
        shown.sharedMaterial = picture.material;
        shown.sharedMesh = new Mesh
        {
            vertices = Array.ConvertAll(flat.vertices, v => new Vector3(v.x, v.y, 0)),
            uv = flat.uv,
            normals = [.. Enumerable.Repeat(Vector3.up, flat.vertexCount)],
            tangents = [.. Enumerable.Repeat<Vector4>(Vector3.up, flat.vertexCount)],
            triangles = flat.triangles,
        };
        piece.AddComponent<SplitObject>();
        piece.AddComponent<MeshCollider>().mesh = shown.sharedMesh;
        SpiltManager.instance.allArea = MeshExtend.GetArea(piece.transform);
    }
}
