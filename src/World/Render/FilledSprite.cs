/*
 * Builds a flat mesh for a sprite and cuts it to the filled share. The properties go through
 * Change, which calls Rebuild when a value really differs; writing the public fields directly does
 * not. Rebuild empties the four lists, lets AddQuads fill them and hands them to the renderer's
 * mesh. A partly filled sprite is made of four quarters: SetQuad writes each one into s_Xy and
 * s_Uv, RadialCut trims it there, and AddQuad appends what is left.
 */
namespace Ostrel.Render;

/// <summary>Draws a sprite in the world and reveals it like the hand of a clock: for progress and cool-downs over things.</summary>
[ScriptSlots]
[Requires(typeof(MeshRenderer))]
public partial class FilledSprite : Component
{
    /// <summary>The edge at which the fill begins.</summary>
    public enum FillDirection { Bottom, Right, Top, Left }

    const int MostPoints = 64999;
    /// <summary>
    /// Fills nearer than this to empty or full count as such, which avoids slivers.
    /// </summary>
    const float Nothing = 0.001f;

    /// <summary>
    /// Shared by all instances as working space. RadialCut changes them in place, so SetQuad must
    /// fill them anew before each cut.
    /// </summary>
    static readonly Vector3[] s_Xy = new Vector3[4], s_Uv = new Vector3[4];

    public MeshRenderer m_MeshRenderer;
    [NotStored] public List<Vector3> m_Positions = new();
    [NotStored] public List<Color32> m_Colors = new();
    [NotStored] public List<Vector2> m_Uvs = new();
    [NotStored] public List<int> m_Indicies = new();
    public Sprite sprite;
    public FillDirection fillDirection = FillDirection.Top;
    public float m_FillAmount = 1;
    public bool m_FillClockwise = true;
    public Color m_Color = Color.white;

    public int currentVertCount => m_Positions.Count;
    public int currentIndexCount => m_Indicies.Count;

    public float fillAmount
    {
        get => m_FillAmount;
        // Clamped before it is compared, so going from 1 to 1.5 changes nothing and builds
        // nothing.
        set => Change(ref m_FillAmount, Math.Clamp(value, 0, 1));
    }

    public bool fillClockwise { get => m_FillClockwise; set => Change(ref m_FillClockwise, value); }
    public Color color { get => m_Color; set => Change(ref m_Color, value); }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Rebuild();
    }

    public override void Awake()
    {
        m_MeshRenderer = GetComponent<MeshRenderer>();
        // Without a sprite the texture is null, and Rebuild leaves the mesh empty.
        m_MeshRenderer.material.SetTexture("_MainTex", sprite == null ? null : sprite.texture);
        Rebuild();
    }

    public void AddQuad(Vector3[] quadPositions, Color32 color, Vector3[] quadUVs)
    {
        // Read before the corners are added, so that the triangles point at this quad and not at
        // an earlier one.
        int first = currentVertCount;
        m_Positions.AddRange(quadPositions);
        for (int i = 0; i < 4; i++)
        {
            m_Colors.Add(color);
            m_Uvs.Add(quadUVs[i]);
        }
        // The two triangles share the diagonal from corner 0 to corner 2, so a quad takes 4 points
        // and 6 indices.
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 3, first);
    }

    public void AddTriangle(int idx0, int idx1, int idx2) => m_Indicies.AddRange([idx0, idx1, idx2]);

    void Rebuild()
    {
        // Awake makes up for it.
        if (m_MeshRenderer == null) return;
        m_Positions.Clear();
        m_Colors.Clear();
        m_Uvs.Clear();
        m_Indicies.Clear();
        if (sprite != null) AddQuads();
        // Its own, so that a copy of a living ring does not draw into both.
        Mesh mesh = m_MeshRenderer.mesh;
        // Comes before the new data, so that a fill of nothing leaves no old picture behind.
        mesh.Clear();
        // AddQuads makes at most four quads, which is 16 points.
        if (currentVertCount > MostPoints) throw new ArgumentException("Mesh can not have more than 65000 verticies");
        mesh.vertices = m_Positions.ToArray();
        mesh.colors = m_Colors.ToArray();
        mesh.uv = m_Uvs.ToArray();
        mesh.triangles = m_Indicies.ToArray();
    }

    void AddQuads()
    {
        if (m_FillAmount < Nothing) return;
        // A full sprite needs no cut, so one quad does instead of four.
        if (m_FillAmount >= 1)
        {
            SetQuad(0, 1, 0, 1);
            AddQuad(s_Xy, m_Color, s_Uv);
            return;
        }
        // Lower left, upper left, upper right, lower right.
        for (int quarter = 0; quarter < 4; quarter++)
        {
            // Quarters 0 and 1 are the left half, 0 and 3 the lower half; each is half the sprite
            // wide and high.
            float left = quarter < 2 ? 0 : 0.5f, low = quarter is 0 or 3 ? 0 : 0.5f;
            SetQuad(left, left + 0.5f, low, low + 0.5f);
            // Place of the quarter in clockwise order from the starting edge. With Top, the upper
            // right has 0, the lower right 1, the lower left 2 and the upper left 3.
            int turn = (quarter + (int)fillDirection) % 4;
            // Each quarter takes a fourth of the amount. At 0.6, clockwise from Top, 4 × 0.6 is
            // 2.4: the upper right gets 2.4 and the lower right 1.4, both clamped to 1, the lower
            // left gets 0.4 and the upper left −0.6, so 0. Anticlockwise, 3 - turn reverses the
            // order.
            float fill = 4 * m_FillAmount - (m_FillClockwise ? turn : 3 - turn);
            // The corner (quarter + 2) % 4 is the one at the sprite's middle, round which the hand
            // turns: for the lower left quarter that is 2, its upper right corner.
            if (RadialCut(s_Xy, s_Uv, Math.Clamp(fill, 0, 1), m_FillClockwise, (quarter + 2) % 4)) AddQuad(s_Xy, m_Color, s_Uv);
        }
    }

    void SetQuad(float left, float right, float low, float high)
    {
        Vector2 size = sprite.size;
        Rect uv = sprite.uv;
        void Set(int i, float x, float y)
        {
            // The shares run from 0 to 1 and are shifted by a half, so the sprite lies centred on
            // its object: a width of 2 reaches from −1 to 1.
            s_Xy[i] = new Vector3((x - 0.5f) * size.x, (y - 0.5f) * size.y, 0);
            // The same shares are mapped into the sprite's own part of the texture, so picture and
            // shape are cut alike.
            s_Uv[i] = new Vector3(uv.x + uv.width * x, uv.y + uv.height * y, 0);
        }
        // This order is what the triangles in AddQuad and the corner numbers in RadialCut rely on.
        Set(0, left, low);
        Set(1, left, high);
        Set(2, right, high);
        Set(3, right, low);
    }
}
