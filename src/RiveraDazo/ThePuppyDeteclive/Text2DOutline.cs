/*
 * Outlines a text by sending colours and widths to its material and by rebuilding its mesh with
 * larger quads. Awake puts the material on, asks the canvas for extra uv sets and refreshes; later
 * a property setter stores its value and refreshes again. A refresh uploads the shader parameters
 * and marks the vertices dirty. ModifyMesh does the geometry: it copies the text for the shadow,
 * widens both and joins them into one mesh. Gradients and the shadow's colour travel in the vertex
 * colours.
 */
namespace ThePuppyDeteclive;

/// <summary>
/// A coloured line around each character of a text, drawn by a shader of its own; also a shadow behind it, and colours that run
/// from its top to its bottom.
/// </summary>
/// <remarks>Each character's quad grows by the line's width. Uv1 and uv2 keep the corners of what it showed, and uv3.x is -1 in the shadow.</remarks>
public class Text2DOutline : MeshEffect
{
    public static string sOutlineShader = "RiveraDazo/LevelUpCars/Shader/OutlineText";

    const ShaderChannels Needed = ShaderChannels.Uv1 | ShaderChannels.Uv2 | ShaderChannels.Uv3;

    /// <summary>The material that draws the line. Texts which share it look alike.</summary>
    public Material ots;

    public bool bUseTextGradient;
    public Gradient textGradient = new();
    public Color outlineColor = Color.white;

    /// <summary>In the text's own units, as all widths here.</summary>
    public float outlineWidth;

    public bool bUseShadow;

    /// <summary>The shadow is as opaque as its colour says, not as the text.</summary>
    public bool bShadowAlphaStand;
    public bool bUseShadowGradient;
    /// <summary>
    /// Its first key colours the shadow even while bUseShadowGradient is off, and ApplayShadow runs
    /// only when there is such a key.
    /// </summary>
    public Gradient shadowGradient = new();
    public Color shadowOutlineColor = Color.white;
    public Vector2 shadowOutlineOffset;
    public float shadowOutlineWidth;

    /// <summary>Of the material that was put on the text last.</summary>
    int iMatHash;

    readonly List<MeshVertex> text = new(), shadow = new();

    public bool BUseTextGradient { get => bUseTextGradient; set => Set(ref bUseTextGradient, value); }
    public Gradient TextGradient { get => textGradient; set => Set(ref textGradient, value); }
    public Color OutlineColor { get => outlineColor; set => Set(ref outlineColor, value); }
    public float OutlineWidth { get => outlineWidth; set => Set(ref outlineWidth, value); }
    public bool BUseShadow { get => bUseShadow; set => Set(ref bUseShadow, value); }
    public bool BShadowAlphaStand { get => bShadowAlphaStand; set => Set(ref bShadowAlphaStand, value); }
    public bool BUseShadowGradient { get => bUseShadowGradient; set => Set(ref bUseShadowGradient, value); }
    public Gradient ShadowGradient { get => shadowGradient; set => Set(ref shadowGradient, value); }
    public Color ShadowOutlineColor { get => shadowOutlineColor; set => Set(ref shadowOutlineColor, value); }
    public Vector2 ShadowOutlineOffset { get => shadowOutlineOffset; set => Set(ref shadowOutlineOffset, value); }
    public float ShadowOutlineWidth { get => shadowOutlineWidth; set => Set(ref shadowOutlineWidth, value); }

    /// <summary>
    /// Before there is a graphic the value is only stored, and Awake sends it later. Writing a
    /// public field directly, or changing a Gradient in place, skips the refresh.
    /// </summary>
    void Set<T>(ref T field, T value)
    {
        field = value;
        if (graphic != null) _Refresh();
    }

    public override void Awake()
    {
        // The id is read back after the assignment, so a second Awake with that material still on
        // the text leaves it alone.
        if (graphic != null && graphic.material.instanceId != iMatHash)
        {
            graphic.material = ots;
            iMatHash = graphic.material.instanceId;
        }
        if (!CheckShader()) return;
        SetShaderChannels();
        SetShaderParams();
        _Refresh();
    }

    public override void OnDestroy()
    {
        // The text may outlive this effect and would otherwise keep a material meant for widened
        // quads.
        if (graphic != null) graphic.material = null;
    }

    /// <summary>
    /// Awake stops when this returns false, because SetShaderChannels and _Refresh use graphic
    /// unchecked.
    /// </summary>
    public bool CheckShader()
    {
        if (graphic == null) Log.Error("No Graphic Component !");
        else if (graphic.material == null) Log.Error("No Material !");
        else return true;
        return false;
    }

    public void SetShaderChannels()
    {
        if (graphic.canvas != null) graphic.canvas.additionalShaderChannels |= Needed;
    }

    public void SetShaderParams()
    {
        if (graphic.material == null) return;
        Material material = graphic.material;
        material.SetColor("_OutlineColor", outlineColor);
        material.SetFloat("_OutlineWidth", outlineWidth);
        material.SetVector("_OutlineOffset", new Vector4(shadowOutlineOffset.x, shadowOutlineOffset.y, 0, 0));
        material.SetColor("_ShadowOutlineColor", shadowOutlineColor);
        material.SetFloat("_ShadowOutlineWidth", shadowOutlineWidth);
    }

    void _Refresh()
    {
        SetShaderParams();
        graphic.SetVerticesDirty();
    }

    public override void ModifyMesh(MeshBuffer mesh)
    {
        mesh.ToTriangles(text);
        shadow.Clear();
        if (bUseShadow)
        {
            // Copied before the text is widened, so the shadow gets its own width alone: with an
            // outline of 1 and a shadow of 3 its corners move by 3, not 4.
            shadow.AddRange(text);
            _ProcessVertices(shadow, shadowOutlineWidth);
            if (shadowGradient.colorKeys.Count > 0) ApplayShadow(shadow, shadowGradient.colorKeys[0].color);
            // Has to follow ApplayShadow: it replaces the colour set there and multiplies the
            // alpha.
            if (bUseShadowGradient) ApplyGradient(shadow, shadowGradient);
        }
        _ProcessVertices(text, outlineWidth);
        if (bUseTextGradient) ApplyGradient(text, textGradient);
        // What comes first lies behind.
        shadow.AddRange(text);
        mesh.FromTriangles(shadow);
    }

    /// <summary>Moves each corner outward, and what it shows of the picture with it.</summary>
    static void _ProcessVertices(List<MeshVertex> vertices, float width)
    {
        // An incomplete last triangle is passed over. Both halves of a quad have the same bounding
        // box, so the corners they share move alike and no gap opens.
        for (int i = 0; i + 2 < vertices.Count; i += 3)
        {
            MeshVertex a = vertices[i], b = vertices[i + 1], c = vertices[i + 2];
            Vector2 least = Vector2.Min(Vector2.Min(a.position, b.position), c.position), most = Vector2.Max(Vector2.Max(a.position, b.position), c.position);
            // These two edges have to be sides of the quad, with the diagonal running from c back
            // to a.
            Vector2 first = b.position - a.position, second = c.position - b.position;
            Vector2 uvA = InPicture(a), uvB = InPicture(b), uvC = InPicture(c), firstUv = uvB - uvA, secondUv = uvC - uvB;
            // The flatter edge counts as across, also in slanted letters: for sides (2, 10) and
            // (10, 0) the x shares are about 0.2 and 1, so the second is across.
            bool isFirstAcross = MathF.Abs(first.normalized.x) > MathF.Abs(second.normalized.x);
            (Vector2 across, Vector2 acrossUv, Vector2 up, Vector2 upUv) = isFirstAcross ? (first, firstUv, second, secondUv) : (second, secondUv, first, firstUv);
            Vector2 leastUv = Vector2.Min(Vector2.Min(uvA, uvB), uvC), mostUv = Vector2.Max(Vector2.Max(uvA, uvB), uvC);
            // So much of the picture for each unit that a corner moves right, and up.
            acrossUv *= (across.x > 0 ? 1 : -1) / across.magnitude;
            // An edge that runs left or down has its rate turned round: a side of (-10, 0) showing
            // (-0.1, 0) of the picture gives 0.01 for each unit to the right. The rates stay
            // vectors, so a character that lies on its side in the picture works too.
            upUv *= (up.y > 0 ? 1 : -1) / up.magnitude;
            for (int corner = i; corner < i + 3; corner++) vertices[corner] = _SetNewPosAndUV(vertices[corner], width, (least + most) / 2, acrossUv, upUv, leastUv, mostUv);
        }
    }

    static Vector2 InPicture(in MeshVertex vertex) => new(vertex.uv0.x, vertex.uv0.y);

    static MeshVertex _SetNewPosAndUV(MeshVertex vertex, float width, Vector2 middle, Vector2 acrossUv, Vector2 upUv, Vector2 leastUv, Vector2 mostUv)
    {
        // With width 1, corner (0, 0) of a quad reaching to (10, 10) goes to (-1, -1); at 0.01 of
        // the picture for each unit, its uv0 drops by 0.01 both ways.
        var way = new Vector2(vertex.position.x > middle.x ? width : -width, vertex.position.y > middle.y ? width : -width);
        vertex.position += (Vector3)way;
        Vector2 grown = acrossUv * way.x + upUv * way.y;
        vertex.uv0.x += grown.x;
        vertex.uv0.y += grown.y;
        vertex.uv1 = new Vector4(leastUv.x, leastUv.y, 0, 0);
        vertex.uv2 = new Vector4(mostUv.x, mostUv.y, 0, 0);
        return vertex;
    }

    void ApplayShadow(List<MeshVertex> vertices, Color32 color)
    {
        for (int i = 0; i < vertices.Count; i++)
        {
            MeshVertex vertex = vertices[i];
            vertex.position += (Vector3)shadowOutlineOffset;
            // Unless the alpha stands alone, a fading text fades its shadow: 128 on 128 gives 128
            // * 128 / 255 = 64.
            vertex.color = new Color32(color.r, color.g, color.b, bShadowAlphaStand ? color.a : (byte)(color.a * vertex.color.a / 255));
            vertex.uv3.x = -1;
            vertices[i] = vertex;
        }
    }

    static void ApplyGradient(List<MeshVertex> vertices, Gradient gradient)
    {
        if (vertices.Count == 0) return;
        // Measured over the whole list, so several lines share one run of colours. With top 12 and
        // bottom -8, a vertex at 7 is evaluated at 5 / 20 = 0.25.
        float top = vertices.Max(vertex => vertex.position.y), bottom = vertices.Min(vertex => vertex.position.y);
        for (int i = 0; i < vertices.Count; i++)
        {
            MeshVertex vertex = vertices[i];
            // A flat text is all top.
            Color32 color = gradient.Evaluate(top > bottom ? (top - vertex.position.y) / (top - bottom) : 0);
            vertex.color = new Color32(color.r, color.g, color.b, (byte)(color.a * vertex.color.a / 255));
            vertices[i] = vertex;
        }
    }
}
