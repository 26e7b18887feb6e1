using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

/// <summary>A text with links and kept places for pictures in it. What is drawn is the given text without the marks of its links.</summary>
[ScriptSlots]
public abstract class LinkText : Label
{
    /// <summary>Carries the link's target.</summary>
    [Serializable]
    public class HrefClickEvent : BoundEvent<string>;

    public class HrefInfo
    {
        /// <summary>The first and last vertex of the link's text in the mesh.</summary>
        public int startIndex, endIndex;

        /// <summary>Where it leads.</summary>
        public string name;

        /// <summary>Its area, one rectangle a line, in the text's own space.</summary>
        public List<Rect> boxes = new();

        /// <summary>Its part of the drawn text.</summary>
        internal int from, to;
    }

    // Texts come from other players, so no pattern may take longer than the text is long.
    const RegexOptions Options = RegexOptions.Singleline | RegexOptions.NonBacktracking;

    protected static readonly Regex s_ImageRegex = new(@"<quad name=(.+?) size=(\d*\.?\d+%?) width=(\d*\.?\d+%?)/>", Options);
    static readonly Regex s_HrefRegex = new(@"<a href=([^>\n\s]+)>(.*?)(</a>)", Options);
    static readonly Regex s_MarkRegex = new(@"<color=(.+?)>|</color>|</?b>|</?i>|[\n\t\r ]", Options);
    static readonly StringBuilder s_TextBuilder = new();

    /// <summary>What is drawn.</summary>
    protected string m_OutputText = "";
    protected readonly List<HrefInfo> m_HrefInfos = new();

    /// <summary>The pictures of the text in their order. Stored, so that a copy goes on with its own.</summary>
    [Stored("images")] protected List<Image> m_ImagesPool = new();

    /// <summary>Where the places of the pictures begin in the drawn text, and for each the last vertex in the mesh.</summary>
    protected readonly List<int> places = new(), m_ImagesVertexIndex = new();

    [Stored("onHrefClick")] HrefClickEvent m_OnHrefClick = new();

    public HrefClickEvent onHrefClick { get => m_OnHrefClick; set => m_OnHrefClick = value; }

    /// <summary>A name or a hexadecimal colour.</summary>
    protected abstract string linkColor { get; }

    protected override string shownText => m_OutputText;

    public override void SetVerticesDirty()
    {
        base.SetVerticesDirty();
        UpdateQuadImage();
    }

    /// <summary>Takes the links out of the text and gives its pictures their images.</summary>
    public abstract void UpdateQuadImage();

    public virtual string GetOutputText(string source)
    {
        s_TextBuilder.Clear();
        m_HrefInfos.Clear();
        int end = 0;
        foreach (Match link in s_HrefRegex.Matches(source))
        {
            s_TextBuilder.Append(source, end, link.Index - end).Append("<color=").Append(linkColor).Append('>');
            int from = s_TextBuilder.Length;
            s_TextBuilder.Append(link.Groups[2].ValueSpan);
            m_HrefInfos.Add(new HrefInfo { name = link.Groups[1].Value, from = from, to = s_TextBuilder.Length });
            s_TextBuilder.Append("</color>");
            end = link.Index + link.Length;
        }
        return s_TextBuilder.Append(source, end, source.Length - end).ToString();
    }

    /// <summary>A text without marks and blanks, to count the characters that show.</summary>
    public string ReplaceRichText(string source) => s_MarkRegex.Replace(source, "");

    /// <summary>The first vertex of what shows at or after a place in the drawn text.</summary>
    int VertexAt(int index)
    {
        int quad = layout.quads.FindIndex(q => q.index >= index);
        return 4 * (quad < 0 ? layout.quads.Count : quad);
    }

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        base.OnPopulateMesh(mesh);
        PlaceImages(mesh);
        MeasureLinks();
    }

    void PlaceImages(MeshBuffer mesh)
    {
        m_ImagesVertexIndex.Clear();
        for (int i = 0; i < places.Count; i++)
        {
            // The lower left corner comes last.
            int corner = VertexAt(places[i]) + 3;
            m_ImagesVertexIndex.Add(corner);
            Image image = m_ImagesPool[i];
            image.enabled = corner < mesh.vertexCount;
            if (image.enabled) image.transform.localPosition = mesh.GetVertex(corner).position + (Vector3)(image.rectangle.sizeDelta / 2);
        }
    }

    /// <summary>The size of a picture. A share cannot be read, and such a place is as large as the text.</summary>
    protected Vector2 SizeOf(Match picture) =>
        Vector2.one * (float.TryParse(picture.Groups[2].Value, CultureInfo.InvariantCulture, out float size) ? size : fontSize);

    /// <summary>Finds the areas of the links, each as high as its line.</summary>
    void MeasureLinks()
    {
        foreach (HrefInfo link in m_HrefInfos)
        {
            link.boxes.Clear();
            (link.startIndex, link.endIndex) = (VertexAt(link.from), VertexAt(link.to) - 1);
            for (int i = link.startIndex / 4, end = (link.endIndex + 1) / 4; i < end; i++)
            {
                TextQuad first = layout.quads[i];
                while (i + 1 < end && layout.quads[i + 1].line == first.line) i++;
                Rect line = layout.CaretAt(first.index);
                link.boxes.Add(Rect.MinMax(first.place.xMin, line.yMin, layout.quads[i].place.xMax, line.yMax));
            }
        }
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (!rectangle.ScreenToLocal(e.position, e.pressCamera, out Vector2 at)) return;
        HrefInfo hit = m_HrefInfos.Find(link => link.boxes.Exists(box => box.Contains(at)));
        if (hit is not null) m_OnHrefClick.Invoke(hit.name);
    }
}
