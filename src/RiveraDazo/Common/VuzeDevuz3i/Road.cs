namespace VuzeDevuz3i;

/// <summary>Reads the middle of a road from its mesh.</summary>
static class Road
{
    /// <param name="road">Its mesh holds the two edges in pairs, and its parent gives the place.</param>
    public static List<Vector3> Points(GameObject road)
    {
        Vector3[] edges = road.GetComponent<MeshRenderer>().sharedMesh.vertices;
        Vector3 parent = road.transform.parent.position;
        var points = new List<Vector3>();
        for (int i = 0; i + 1 < edges.Length; i += 2)
            points.Add(new Vector3((edges[i].x + edges[i + 1].x) / 2 + parent.x, parent.y, (edges[i].z + edges[i + 1].z) / 2 + parent.z));
        return points;
    }
}
