namespace Ostrel.Battle;

public partial class NodeSnapshotManager
{
    /// <summary>The picture of a node. All but the first and the third are there only with a display.</summary>
    public class SnapshotInfo
    {
        public GameObject srcGameObject;

        /// <summary>A copy of the frame that shows the picture.</summary>
        public GameObject displayGameObject;
        public RenderTarget renderTexture;
        public Mesh mesh;

        /// <summary>The node's.</summary>
        public Vector3 localPosition;
        public Rotation localRotation;
        public Vector3 localScale;

        /// <summary>The display's, in the world.</summary>
        public Vector3 position;
        public Rotation rotation;

        /// <summary>Where each point of the mesh lies in the picture, 0 to 1.</summary>
        public Vector2[] normalizedPos;
        public Vector3 boundSize, nodeCenter;
        public Vector3[] vertices;

        /// <summary>Of the mesh, as the corners below.</summary>
        public Vector3 meshCenter, meshBoundSize;
        public Vector3 tlPos, trPos, blPos, brPos;

        internal void SetCorners(Bounds mesh)
        {
            (meshCenter, meshBoundSize) = (mesh.center, mesh.size);
            (float left, float right, float low, float high) = (mesh.min.x, mesh.max.x, mesh.min.y, mesh.max.y);
            float z = mesh.center.z;
            (tlPos, trPos, blPos, brPos) = (new(left, high, z), new(right, high, z), new(left, low, z), new(right, low, z));
        }
    }

    /// <summary>An edge that starts at some point, and how many triangles have it.</summary>
    public class EdgeInfo
    {
        public int endVertexId, count;
    }

    /// <summary>The edges that start at one point.</summary>
    public class EdgeLinkInfo
    {
        public List<EdgeInfo> edgeInfoSet = new();

        /// <summary>The next point of the outline; -1 when it is not known.</summary>
        public int nextEdgeId = -1;

        public void CalculateNextEdge() { if (edgeInfoSet.Find(static e => e.count == 1) is { } outer) nextEdgeId = outer.endVertexId; }
    }

    /// <summary>The layers on which things were before a picture was taken.</summary>
    public class SnapshotState
    {
        public Dictionary<GameObject, int> layerSet = new();

        /// <summary>With all active ones below it.</summary>
        public void AddGamgeObject(GameObject one)
        {
            foreach (Transform part in one.GetComponentsInChildren<Transform>()) layerSet[part.gameObject] = part.gameObject.layer;
        }

        public void SetLayers(int layer)
        {
            foreach (GameObject one in layerSet.Keys) one.layer = layer;
        }

        public void Reset()
        {
            foreach ((GameObject one, int layer) in layerSet)
                if (one != null) one.layer = layer;
        }
    }
}
