namespace Ostrel.Render;

/// <summary>Keeps a text in the world and its outline in step: four copies behind it, each a little to one side.</summary>
[ScriptSlots]
public class OutlineTextMeshWrapper : Component
{
    public const int TIMES = 4;

    /// <summary>Names that begin so belong to copies.</summary>
    public const string PREFIX = "@@@@@@", FMT = "@@@@@@{0}";

    const float Behind = 0.001f;

    public Color m_OutlineColor = Color.black;
    public float m_ChildOffset = 0.01f;

    /// <summary>The text itself, then its copies.</summary>
    public List<TextMesh> m_AllTextMesh = new();

    public string text
    {
        get => m_AllTextMesh[0].text;
        set
        {
            foreach (TextMesh mesh in m_AllTextMesh) mesh.text = value;
        }
    }

    public Color color { get => m_AllTextMesh[0].color; set => m_AllTextMesh[0].color = value; }

    public Color outlineColor
    {
        set
        {
            m_OutlineColor = value;
            for (int i = 1; i < m_AllTextMesh.Count; i++)
            {
                int side = i - 1;
                m_AllTextMesh[i].transform.localPosition = new Vector3((side & 1) != 0 ? m_ChildOffset : -m_ChildOffset, (side & 2) != 0 ? m_ChildOffset : -m_ChildOffset, Behind);
                m_AllTextMesh[i].color = value;
            }
        }
    }

    public override void Awake()
    {
        if (m_AllTextMesh.Count == 0) ReaddMesh(GetComponentsInChildren<TextMesh>());
    }

    public void ReaddMesh(TextMesh[] meshSet)
    {
        var own = GetComponent<TextMesh>();
        m_AllTextMesh = [own, .. meshSet.Where(m => m.name.StartsWith(PREFIX, StringComparison.Ordinal))];
        foreach (TextMesh copy in meshSet.Skip(1)) copy.sortingOrder = own.sortingOrder - 1;
    }

    /// <summary>For scripts that fill its slot.</summary>
    public override void OnDestroy() { }
}
