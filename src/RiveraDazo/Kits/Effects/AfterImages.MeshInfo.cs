/*
 * A mesh with the place where it was frozen.
 */
namespace RiveraDazo.Kits;

public partial class AfterImages
{
    public struct MeshInfo
    {
        public Mesh mesh;
        public Matrix matrix;

        /// <summary>It belongs to the scene.</summary>
        public bool isSharedMesh;
        /// <summary>
        /// Read only for its texture; null for a combined mesh.
        /// </summary>
        public Material material;
    }
}
