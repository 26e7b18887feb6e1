/*
 * Keeps a mesh, its matrix and its material together; assignment copies the struct.
 */
namespace DovoriDozezoriEnter;

public partial class GhostEffect
{
    public struct MeshInfo
    {
        public Mesh mesh;
        public Matrix matrix;

        /// <summary>It belongs to the scene.</summary>
        public bool isSharedMesh;
        public Material material;
    }
}
