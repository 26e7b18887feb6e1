namespace SwordCutRun;

/// <summary>Shows a mesh between two shapes with the same points: the short sword and the long one.</summary>
public class MorphTargets : Component
{
    public Mesh sourceMesh, attributeMeshes;
    public MeshRenderer meshRenderer;

    /// <summary>The picture on it is repeated more often, the longer it gets.</summary>
    public bool isNeedChange;

    /// <summary>How often, at the first shape and at the second.</summary>
    public float m_min = 10, m_max = 100;

    Mesh workingMesh;
    BlendShape blendShapes;

    public override void Awake()
    {
        meshRenderer.sharedMesh = sourceMesh;
        workingMesh = meshRenderer.mesh;
        if (sourceMesh.vertexCount == attributeMeshes.vertexCount) BuildBlendShapes();
        else Log.Error("Mesh doesn't have the same number of vertices as the first mesh");
    }

    public void BuildBlendShapes()
    {
        (Vector3[] from, Vector3[] to) = (workingMesh.vertices, attributeMeshes.vertices);
        (Vector3[] fromNormals, Vector3[] toNormals) = (workingMesh.normals, attributeMeshes.normals);
        blendShapes = new BlendShape
        {
            vertices = [.. Enumerable.Range(0, from.Length).Where(i => from[i] != to[i]).Select(i => new BlendShapeVertex { originalIndex = i, position = to[i] - from[i], normal = toNormals[i] - fromNormals[i] })],
        };
    }

    /// <param name="attributeProgress">0 is the first shape, 1 the second.</param>
    public void SetMorph(float attributeProgress)
    {
        if (blendShapes is null) return;
        (Vector3[] points, Vector3[] normals) = (sourceMesh.vertices, sourceMesh.normals);
        if (!Maths.Approximately(attributeProgress, 0))
        {
            foreach (BlendShapeVertex vertex in blendShapes.vertices)
            {
                points[vertex.originalIndex] += attributeProgress * vertex.position;
                normals[vertex.originalIndex] += attributeProgress * vertex.normal;
            }
            if (isNeedChange) meshRenderer.material.SetTextureScale("_MainTex", new Vector2(1, m_min + (m_max - m_min) * attributeProgress));
        }
        (workingMesh.vertices, workingMesh.normals) = (points, normals);
        workingMesh.RecalculateBounds();
    }
}
