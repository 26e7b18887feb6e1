/*
 * Recolours the vertices of a mesh by height, in two passes: the first finds the lowest and
 * highest point, the second blends between the two colours.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Colours a graphic from its lowest to its highest point.</summary>
public class GradientEffect : MeshEffect
{
    public Color32 topColor = Color.white, bottomColor = Color.black;

    public override void ModifyMesh(MeshBuffer mesh)
    {
        if (!IsActive() || mesh.vertexCount == 0) return;
        // Starts from the extremes, so the first vertex replaces both.
        float bottom = float.MaxValue, top = float.MinValue;
        for (int i = 0; i < mesh.vertexCount; i++)
        {
            float y = mesh.GetVertex(i).position.y;
            (bottom, top) = (Math.Min(bottom, y), Math.Max(top, y));
        }
        for (int i = 0; i < mesh.vertexCount; i++)
        {
            MeshVertex vertex = mesh.GetVertex(i);
            // What has no height is all top.
            vertex.color = Color32.Lerp(bottomColor, topColor, top == bottom ? 1 : (vertex.position.y - bottom) / (top - bottom));
            // Writes the changed vertex back. With heights from 0 to 200, one at 50 is a quarter
            // of the way to topColor.
            mesh.SetVertex(i, vertex);
        }
    }
}
