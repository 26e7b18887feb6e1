/*
 * Builds the flat copy of a node's frame that shows its picture, and records the copy's geometry
 * in the SnapshotInfo. Snapshot calls AddDisplay once the picture is taken, with the bounds the
 * camera was set to, so that picture coordinates match. For a mesh of four points, Corners also
 * finds the outline: it counts how many triangles share each edge, then walks along the unshared
 * ones.
 */
namespace Ostrel.Battle;

public partial class NodeSnapshotManager
{
    readonly Dictionary<int, EdgeLinkInfo> edgeLinkSet = new();

    /// <summary>The outline's points in order.</summary>
    readonly List<int> tmpVerticesSet = new();

    /// <summary>Puts the picture on a copy of the node's frame.</summary>
    void AddDisplay(SnapshotInfo info, BattleActorNode source, Bounds bounds)
    {
        GameObject display = Copy(source.Frame, transform);
        Transform at = display.transform, node = source.transform;
        at.localScale = node.localScale;
        at.localRotation = node.localRotation;
        at.position = node.position + displayPosOffset;
        display.SetActive(false);
        info.displayGameObject = display;
        (info.localPosition, info.localRotation, info.localScale) = (node.localPosition, node.localRotation, node.localScale);
        (info.position, info.rotation) = (at.position, at.rotation);

        MeshRenderer renderer = display.GetComponent<MeshRenderer>();
        // The copy gets a mesh of its own, because its uv are rewritten below and Clear later
        // empties it; the frame's mesh must survive both.
        Mesh mesh = info.mesh = CloneMesh(renderer.sharedMesh, Vector3.zero);
        mesh.name = source.Frame.name + "_tmpMesh";
        renderer.sharedMesh = mesh;

        info.vertices = mesh.vertices;
        info.boundSize = bounds.size;
        info.nodeCenter = bounds.center;
        // Only x and y are measured, so the default displayPosOffset, which moves the copy by -5
        // in z, does not change the shares.
        info.normalizedPos = info.vertices.Select(v => ShareOf(at.TransformPoint(v), bounds)).ToArray();
        mesh.uv = info.normalizedPos;
        info.SetCorners(mesh.bounds);
        if (mesh.vertexCount == 4) mesh.SetUVs(1, Corners(mesh.triangles));

        if (displayMaterail == null) return;
        renderer.sharedMaterial = displayMaterail;
        renderer.material.SetTexture("_MainTex", info.renderTexture);
    }

    Vector2 ShareOf(Vector3 world, Bounds bounds) => new(Clamp01(world.x, bounds.min.x, bounds.max.x), Clamp01(world.y, bounds.min.y, bounds.max.y));

    /// <summary>
    /// With min 2 and max 6, a value of 3 gives 0.25 and one of 7 is cut to 1.
    /// </summary>
    float Clamp01(float value, float min, float max) => Maths.Clamp01((value - min) / (max - min));

    /// <summary>The corners of a picture in the order of a square's outline; where that can't be followed, in the order of its points.</summary>
    Vector4[] Corners(int[] triangles)
    {
        edgeLinkSet.Clear();
        tmpVerticesSet.Clear();
        for (int i = 0; i + 2 < triangles.Length; i += 3)
        {
            AddEdge(triangles[i], triangles[i + 1], edgeLinkSet);
            AddEdge(triangles[i + 1], triangles[i + 2], edgeLinkSet);
            // Kept from first to third, not third to first. The start is the key, so an edge
            // counts as shared only if both triangles give it in the same direction.
            AddEdge(triangles[i], triangles[i + 2], edgeLinkSet);
        }
        // Has to wait until all triangles are in, as an edge counted once so far may still turn
        // out to be shared.
        foreach (EdgeLinkInfo link in edgeLinkSet.Values) link.CalculateNextEdge();
        int vertex = triangles[0];
        AddGeometryVertex(vertex, tmpVerticesSet);
        // Triangles 0 1 2 and 0 2 3 count edge 0-2 twice, so 0 leads to 1, 1 to 2 and 2 to 3; 3
        // starts no edge, and the walk ends with four points. The limit of four steps stops a walk
        // that circles.
        for (int step = 0; step < 4 && vertex >= 0 && edgeLinkSet.TryGetValue(vertex, out EdgeLinkInfo link); step++)
        {
            if (!AddGeometryVertex(link.nextEdgeId, tmpVerticesSet))
            {
                Log.Warning(vertex + " 边的相邻顶点计算失败");
                break;
            }
            vertex = link.nextEdgeId;
        }
        Vector4[] square = [new(0, 0, 0, 0), new(0, 1, 0, 0), new(1, 1, 0, 0), new(1, 0, 0, 0)], corners = (Vector4[])square.Clone();
        if (tmpVerticesSet.Count == 4)
            for (int i = 0; i < 4; i++) corners[tmpVerticesSet[i]] = square[i];
        return corners;
    }

    public static Mesh CloneMesh(Mesh orgMesh, Vector3 posOffset)
    {
        Mesh made = Copy(orgMesh);
        if (posOffset == Vector3.zero) return made;
        made.vertices = made.vertices.Select(v => v + posOffset).ToArray();
        made.RecalculateBounds();
        return made;
    }

    public void AddEdge(int startId, int endId, Dictionary<int, EdgeLinkInfo> edgeLinkSet)
    {
        if (!edgeLinkSet.TryGetValue(startId, out EdgeLinkInfo link)) edgeLinkSet[startId] = link = new EdgeLinkInfo();
        EdgeInfo edge = link.edgeInfoSet.Find(e => e.endVertexId == endId);
        if (edge is null) link.edgeInfoSet.Add(new EdgeInfo { endVertexId = endId, count = 1 });
        else edge.count++;
    }

    /// <returns>False when there is no such point.</returns>
    public bool AddGeometryVertex(int vertex, List<int> verticesList)
    {
        if (vertex < 0) return false;
        if (!verticesList.Contains(vertex)) verticesList.Add(vertex);
        return true;
    }
}
