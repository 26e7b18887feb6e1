namespace Chores;

/// <summary>
/// Puffs the picture of a thing up into a body. Every row of the dirt's picture is stretched over the whole width that the thing
/// has there, so all of it can be reached.
/// </summary>
[ClassOrder(-50)]
public class Relief : Component
{
    const int Rows = 56, Columns = 40, Cells = 64;
    const byte Seen = 100;

    /// <summary>Metres of the whole picture's width, of the thickness, and of the round edge.</summary>
    public float width = 1.9f, depth = 0.22f, round = 0.3f;

    public override void Awake()
    {
        var renderer = GetComponent<MeshRenderer>();
        renderer.sharedMesh = Make((Picture)renderer.sharedMaterial.GetTexture("_Clean"));
    }

    Mesh Make(Picture picture)
    {
        (int left, int right)[] spans = Spans(picture);
        int low = Array.FindIndex(spans, s => s.left <= s.right), high = Array.FindLastIndex(spans, s => s.left <= s.right);
        float scale = width / picture.width, row = (high - low) / (float)Rows;
        List<Vector2> outside = Outside(picture, scale);
        var vertices = new List<Vector3>();
        var uvs = new List<Vector4>();
        var triangles = new List<int>();
        for (int y = 0; y <= Rows; y++)
        {
            float height = low + y * row;
            // As wide as its neighbourhood, so that no corner of the outline is cut off.
            (int left, int right)[] near = spans[Math.Max(low, (int)(height - row))..(Math.Min(high, (int)(height + row)) + 1)];
            (float from, float to) = (near.Min(s => s.left), near.Max(s => s.right) + 1);
            for (int x = 0; x <= Columns; x++)
            {
                float across = from + (to - from) * x / Columns;
                Vector2 at = new Vector2(across - picture.width / 2f, height - picture.height / 2f) * scale;
                float inside = Math.Min(1, outside.Min(o => Vector2.Distance(o, at)) / round);
                vertices.Add(new Vector3(at.x, at.y, -depth * MathF.Sqrt(1 - (1 - inside) * (1 - inside))));
                uvs.Add(new Vector4(x / (float)Columns, y / (float)Rows, across / picture.width, height / picture.height));
                if (x == 0 || y == 0) continue;
                int here = vertices.Count - 1, below = here - Columns - 1;
                triangles.AddRange([below - 1, here - 1, here, below - 1, here, below]);
            }
        }
        var mesh = new Mesh { name = picture.name, vertices = vertices.ToArray(), triangles = triangles.ToArray() };
        mesh.SetUVs(0, uvs.ToArray());
        mesh.RecalculateNormals();
        return mesh;
    }

    /// <summary>The first and last pixel that is seen in each row.</summary>
    static (int left, int right)[] Spans(Picture picture)
    {
        ReadOnlySpan<Color32> pixels = picture.raw;
        var spans = new (int left, int right)[picture.height];
        for (int y = 0; y < picture.height; y++)
        {
            spans[y] = (picture.width, -1);
            for (int x = 0; x < picture.width; x++)
                if (pixels[y * picture.width + x].a > Seen) spans[y] = (Math.Min(x, spans[y].left), x);
        }
        return spans;
    }

    /// <summary>Places around the thing, close to each other.</summary>
    static List<Vector2> Outside(Picture picture, float scale)
    {
        var found = new List<Vector2>();
        float cell = picture.width / (float)Cells;
        for (int y = -1; y <= picture.height / cell; y++)
            for (int x = -1; x <= Cells; x++)
            {
                var at = new Vector2((x + 0.5f) * cell, (y + 0.5f) * cell);
                bool isOut = at.x < 0 || at.y < 0 || at.x >= picture.width || at.y >= picture.height || picture.GetPixel((int)at.x, (int)at.y).a < 0.4f;
                if (isOut) found.Add((at - new Vector2(picture.width, picture.height) / 2) * scale);
            }
        return found;
    }
}
