namespace RiveraDazo.UlvikVadoDira;

/// <summary>Draws the edges of blocks from a template of a line.</summary>
static class Outline
{
    public static void Draw(LineRenderer template, Transform parent, Vector3 at, float width, Vector3 from, Vector3 to)
    {
        LineRenderer line = Copy(template);
        line.transform.SetParent(parent, false);
        line.transform.localPosition = at;
        line.startWidth = line.endWidth = width;
        line.points = [from, to];
    }
}
