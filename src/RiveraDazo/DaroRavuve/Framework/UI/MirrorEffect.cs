/*
 * Moves each vertex of a built mesh to the other side of the rectangle's centre, on one axis or
 * both; an inactive effect or None leaves the mesh as it is.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

public enum MirrorDirectType { None, Horizontal, Vertical, HorAndVer }

/// <summary>Mirrors a graphic about the middle of its rectangle.</summary>
public class MirrorEffect : MeshEffect
{
    public MirrorDirectType mirrorDirectType = MirrorDirectType.Horizontal;

    public override void ModifyMesh(MeshBuffer mesh)
    {
        if (!IsActive() || mirrorDirectType == MirrorDirectType.None) return;
        Vector2 twice = graphic.rectangle.rect.center * 2;
        for (int i = 0; i < mesh.vertexCount; i++)
        {
            MeshVertex vertex = mesh.GetVertex(i);
            // With the centre at 50, x = 30 becomes 100 - 30 = 70. HorAndVer passes this test and
            // the next, so both axes turn.
            if (mirrorDirectType != MirrorDirectType.Vertical) vertex.position.x = twice.x - vertex.position.x;
            if (mirrorDirectType != MirrorDirectType.Horizontal) vertex.position.y = twice.y - vertex.position.y;
            mesh.SetVertex(i, vertex);
        }
    }
}
