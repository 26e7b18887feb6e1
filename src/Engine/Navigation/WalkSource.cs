/*
 * Gathers world-space triangles for WalkBuilder from drawn meshes, through Of, and from colliders,
 * through Collect. Mesh triangles stay open surfaces, while each convex solid is turned into
 * triangles through Rounded and marked as filled.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>One thing to walk on or round: triangles in the world.</summary>
sealed class WalkSource
{
    public Vector3[] corners;
    public int[] triangles;

    /// <summary>A convex body: nobody walks inside it.</summary>
    public bool isFilled;

    public static WalkSource Of(Mesh mesh, Matrix placing) => new()
    {
        corners = Array.ConvertAll(mesh.vertices, placing.MultiplyPoint3x4), triangles = mesh.triangles,
    };

    /// <summary>A solid with its rounding, as the library's surface maker wants it.</summary>
    readonly struct Rounded(Solid solid) : ISupportMappable
    {
        public void SupportMap(in JVector direction, out JVector result)
        {
            solid.SupportMap(direction, out result);
            // Pushing the farthest point out by the radius in the asked direction rounds the whole
            // solid, edges and corners included.
            if (solid.radius > 0) result += JVector.NormalizeSafe(direction) * solid.radius;
        }

        /// <summary>
        /// The surface is made around the solid's own origin; Collect turns and moves it into the
        /// world afterwards.
        /// </summary>
        public void GetCenter(out JVector point) => point = default;
    }

    public static void Collect(ColliderEntry entry, List<WalkSource> into)
    {
        // A mesh collider is added as one open source, and its solids are not looked at.
        if (entry.mesh is { } mesh)
        {
            into.Add(new WalkSource { corners = Array.ConvertAll(mesh.corners, entry.meshToWorld.MultiplyPoint3x4), triangles = mesh.triangles });
            return;
        }
        for (int i = 0; i < entry.count; i++)
        {
            Solid solid = entry.solids[i];
            // Rounded solids get a finer division, since flat triangles follow curves only
            // roughly.
            List<JTriangle> surface = ShapeHelper.Tessellate(new Rounded(solid), solid.radius > 0 ? 3 : 2);
            var source = new WalkSource { corners = new Vector3[surface.Count * 3], triangles = new int[surface.Count * 3], isFilled = true };
            for (int k = 0; k < surface.Count; k++)
            {
                source.corners[k * 3] = solid.center + solid.turn * surface[k].V0.ToEngine();
                source.corners[k * 3 + 1] = solid.center + solid.turn * surface[k].V1.ToEngine();
                source.corners[k * 3 + 2] = solid.center + solid.turn * surface[k].V2.ToEngine();
            }
            // Triangles share no corners here, so the indices simply count up.
            for (int k = 0; k < source.triangles.Length; k++) source.triangles[k] = k;
            into.Add(source);
        }
    }
}
