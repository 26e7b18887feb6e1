namespace Ostrel.UI;

/// <summary>Colours each character of a text from top to bottom; a simple picture from left to right.</summary>
[ScriptSlots]
public class Gradient : MeshEffect
{
    public Color32 topColor = Color.white, bottomColor = Color.black;

    // Kept: a new colour shows with the graphic's next mesh.
    public Color32 TopColor { get => topColor; set => topColor = value; }
    public Color32 BottomColor { get => bottomColor; set => bottomColor = value; }

    public override void ModifyMesh(MeshBuffer mesh)
    {
        if (!IsActive()) return;
        for (int i = 0; i < mesh.vertexCount; i++)
        {
            MeshVertex vertex = mesh.GetVertex(i);
            vertex.color = (i & 2) == 0 ? topColor : bottomColor;
            mesh.SetVertex(i, vertex);
        }
    }
}
