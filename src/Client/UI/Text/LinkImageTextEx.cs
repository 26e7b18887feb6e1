using System.Text.RegularExpressions;
using Ostrel.UI;

/// <summary>Underlines its links, and shows sprites of the <see cref="SpritePools"/> on its object between the characters.</summary>
[ScriptSlots]
public class LinkImageTextEx : LinkText
{
    /// <summary>Those of the last text, until the next mesh.</summary>
    readonly Stack<GameObject> m_DirtyImagePool = new();
    readonly TextGenerator underlineTextGener = new();

    /// <summary>Of links and their lines: a name or a hexadecimal colour.</summary>
    public string colorHex = "blue";

    protected override string linkColor => colorHex;

    // Kept: without a table of sprites the text stays as it was.
    public override void UpdateQuadImage()
    {
        SpritePools sprites = GetComponent<SpritePools>();
        if (sprites == null) return;
        m_OutputText = GetOutputText(text);
        HideImage();
        foreach (Match picture in s_ImageRegex.Matches(m_OutputText))
        {
            Sprite sprite = sprites.GetByName(picture.Groups[1].Value);
            if (sprite == null) continue;
            places.Add(picture.Index);
            Show(GetOrCreateImage(), sprite, SizeOf(picture));
        }
    }

    void Show(GameObject picture, Sprite sprite, Vector2 size)
    {
        var place = (Rectangle)picture.transform;
        place.SetParent(transform, false);
        place.SetLocalPose(Vector3.zero, Rotation.identity);
        place.localScale = Vector3.one;
        place.sizeDelta = size;
        Image image = picture.GetComponent<Image>();
        image.sprite = sprite;
        image.enabled = true;
        m_ImagesPool.Add(image);
    }

    /// <summary>Puts the pictures back for the next text.</summary>
    public void HideImage()
    {
        foreach (Image image in m_ImagesPool)
            if (image != null) m_DirtyImagePool.Push(image.gameObject);
        m_ImagesPool.Clear();
        places.Clear();
    }

    public GameObject GetOrCreateImage() => m_DirtyImagePool.TryPop(out GameObject used) && used != null ? used : new GameObject("Image", typeof(Image));

    public void DestroyDirtyImage()
    {
        while (m_DirtyImagePool.TryPop(out GameObject left)) DestroyNow(left);
    }

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        base.OnPopulateMesh(mesh);
        DestroyDirtyImage();
        foreach (Image image in m_ImagesPool) image.gameObject.layer = gameObject.layer;
        if (m_HrefInfos.Count == 0) return;
        underlineTextGener.Populate("_", GetSettings(rectangle.rect.size));
        foreach (HrefInfo link in m_HrefInfos)
            foreach (Rect box in link.boxes) UpdateUnderlineQuad(box, mesh);
    }

    /// <summary>Draws the line below a box with the middle of an underscore.</summary>
    public void UpdateUnderlineQuad(Rect box, MeshBuffer mesh)
    {
        IReadOnlyList<MeshVertex> underscore = underlineTextGener.vertices;
        Color32 tint = Color.TryParse(colorHex, out Color parsed) ? parsed : Color.blue;
        float half = MathF.Min(3, fontSize * 0.2f) / 2;
        Vector4 inside = (underscore[0].uv0 + underscore[2].uv0) / 2;
        Span<MeshVertex> line =
        [
            new(new Vector3(box.xMin, box.yMin + half), tint, inside), new(new Vector3(box.xMax, box.yMin + half), tint, inside),
            new(new Vector3(box.xMax, box.yMin - half), tint, inside), new(new Vector3(box.xMin, box.yMin - half), tint, inside),
        ];
        mesh.AddQuad(line);
    }
}
