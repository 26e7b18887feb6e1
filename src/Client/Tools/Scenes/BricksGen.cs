/// <summary>Builds a wall of bricks from a picture, one for each pixel that can be seen, and colours it.</summary>
public class BricksGen : Component
{
    const float Spacing = 0.6f, Size = 2;

    public GameObject PrefabBrick;
    public Picture TexGen;
    public float Wid, Hei;
    Color32[] pixels;
    int w, h;

    void Read()
    {
        pixels = TexGen.GetPixels();
        (w, h) = (TexGen.width, TexGen.height);
    }

    /// <summary>Column by column.</summary>
    IEnumerable<(int x, int y, Color32 color)> Shown()
    {
        for (int x = 0; x < w; x++)
            for (int y = 0; y < h; y++)
                if (pixels[y * w + x].a > 0) yield return (x, y, pixels[y * w + x]);
    }

    public void GenerateInEditor()
    {
        DeleteBricks();
        Read();
        Wid = Hei = Spacing;
        foreach ((int x, int y, _) in Shown())
        {
            GameObject brick = Copy(PrefabBrick, transform);
            brick.name = x + "-" + y;
            brick.transform.localScale = Vector3.one * Size;
            brick.transform.localPosition = new Vector3(-w * Spacing * 0.5f + Wid * x, Hei * y, 0);
        }
    }

    public override void Awake()
    {
        if (TexGen == null) return;
        Read();
        int next = 0;
        foreach ((_, _, Color32 color) in Shown())
        {
            if (next == transform.childCount) return;
            var block = new MaterialBlock();
            block.SetColor("_Color", color);
            transform.GetChild(next++).GetComponent<Renderer>().SetBlock(block);
        }
    }

    public void DeleteBricks() { while (transform.childCount > 0) DestroyNow(transform.GetChild(0).gameObject); }
}
