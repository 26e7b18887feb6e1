/*
 * Tests one box per index against the camera's planes and writes only that index's result, so
 * boxes can be tested side by side.
 */
namespace ruvezuzezir;

/// <summary>Marks the boxes that a camera sees with 1, the others with 0.</summary>
struct ChunkCullingJob : IParallelJob
{
    public Plane[] m_frustumPlanes;
    public NativeArray<Vector3> m_chunkPosWS;
    public NativeArray<int> m_cullResults;
    public NativeArray<Bounds> m_bounds;

    public readonly void Run(int index)
    {
        Vector3 extents = m_bounds[index].extents;
        m_cullResults[index] = 1;
        foreach (Plane plane in m_frustumPlanes)
        {
            Vector3 n = plane.normal;
            // How far the box reaches from its centre towards the plane: extents (32, 5, 32) and
            // normal (0.6, 0, 0.8) give 19.2 + 0 + 25.6 = 44.8.
            float radius = Math.Abs(n.x) * extents.x + Math.Abs(n.y) * extents.y + Math.Abs(n.z) * extents.z;
            // One plane with the whole box behind it is enough to hide it; with a reach of 44.8
            // that is a distance of -44.8 or less.
            if (plane.GetDistanceToPoint(m_chunkPosWS[index]) <= -radius) m_cullResults[index] = 0;
        }
    }
}
