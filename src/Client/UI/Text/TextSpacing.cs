/// <summary>Moves the characters of the text on its object apart, away from the side where its lines begin.</summary>
[ScriptSlots]
public class TextSpacing : MeshEffect
{
    public enum HorizontalAligmentType { Left, Center, Right }

    public float Spacing = 1;

    // How many characters each line has, up to the last one that shows.
    static readonly List<int> counts = new();

    public override void ModifyMesh(MeshBuffer mesh)
    {
        if (!IsActive() || mesh.vertexCount == 0) return;
        Label label = GetComponent<Label>();
        if (label == null)
        {
            Log.Error("Missing Text component");
            return;
        }
        List<TextQuad> quads = label.layout.quads, outlines = label.layout.outlines;
        if (quads.Count == 0) return;
        counts.Clear();
        foreach (TextQuad quad in quads)
        {
            while (counts.Count <= quad.line) counts.Add(0);
            counts[quad.line] = quad.column + 1;
        }
        for (int i = 0; i < mesh.vertexCount; i++)
        {
            // Outlines come first, and shadows repeat all of it.
            int place = i / 4 % (outlines.Count + quads.Count);
            TextQuad quad = place < outlines.Count ? outlines[place] : quads[place - outlines.Count];
            MeshVertex vertex = mesh.GetVertex(i);
            vertex.position.x += Spacing * Steps(quad.column, counts[quad.line], (HorizontalAligmentType)((int)label.alignment % 3));
            mesh.SetVertex(i, vertex);
        }
    }

    static float Steps(int column, int count, HorizontalAligmentType side) => side switch
    {
        HorizontalAligmentType.Left => column,
        HorizontalAligmentType.Center => column - (count - 1) / 2f,
        _ => column - (count - 1),
    };
}
