/// <summary>Slants the characters of the text on its object.</summary>
[ScriptSlots]
public class TextPointMove : MeshEffect
{
    /// <summary>Not used; templates have it.</summary>
    public float _textSpacing = 1;

    /// <summary>How far each character's upper edge moves to the right.</summary>
    public float spacing;

    public override void ModifyMesh(MeshBuffer mesh)
    {
        for (int i = 0; i < mesh.vertexCount; i++)
        {
            // A character's upper corners come first.
            if (i % 4 > 1) continue;
            MeshVertex vertex = mesh.GetVertex(i);
            vertex.position.x += spacing;
            mesh.SetVertex(i, vertex);
        }
    }
}
