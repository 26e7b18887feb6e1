namespace Engine;

public partial class Image
{
    public enum FillMethod { Horizontal, Vertical, Radial90, Radial180, Radial360 }

    [Stored("fillMethod")] FillMethod _fillMethod = FillMethod.Radial360;
    [Stored("fillAmount")] float _fillAmount = 1;
    [Stored("fillOrigin")] int _fillOrigin;
    [Stored("fillClockwise")] bool _fillClockwise = true;

    public FillMethod fillMethod { get => _fillMethod; set { _fillMethod = value; SetVerticesDirty(); } }

    /// <summary>The share that shows. Kept as it is set; drawing takes it as 0 to 1.</summary>
    public float fillAmount
    {
        get => _fillAmount;
        set
        {
            if (_fillAmount == value) return;
            _fillAmount = value;
            SetVerticesDirty();
        }
    }

    /// <summary>
    /// Where the fill begins. Horizontal: left, right. Vertical: bottom, top. Quarter circle: the corners bottom left, top
    /// left, top right, bottom right. Half circle: bottom, left, top, right. Circle: bottom, right, top, left.
    /// </summary>
    public int fillOrigin { get => _fillOrigin; set { _fillOrigin = value; SetVerticesDirty(); } }
    public bool fillClockwise { get => _fillClockwise; set { _fillClockwise = value; SetVerticesDirty(); } }

    void Fill(MeshBuffer mesh, Rect place, Rect uv)
    {
        float share = Maths.Clamp01(_fillAmount);
        if (share <= 0.001f) return;
        if (share >= 1) { mesh.AddQuad(place, color, uv); return; }
        bool fromEnd = _fillOrigin == 1;
        switch (_fillMethod)
        {
            case FillMethod.Horizontal: mesh.AddQuad(Share(place, 0, share, fromEnd), color, Share(uv, 0, share, fromEnd)); break;
            case FillMethod.Vertical: mesh.AddQuad(Share(place, 1, share, fromEnd), color, Share(uv, 1, share, fromEnd)); break;
            case FillMethod.Radial90:
            {
                // The corner's quarter begins at this angle, counter-clockwise from the right.
                (Vector2 corner, float begin) = (_fillOrigin & 3) switch
                {
                    0 => (new Vector2(0, 0), 0f), 1 => (new Vector2(0, 1), 270f), 2 => (new Vector2(1, 1), 180f), _ => (new Vector2(1, 0), 90f),
                };
                Fan(mesh, place, uv, corner, Vector2.one, begin, 90, share);
                break;
            }
            case FillMethod.Radial180:
            {
                (Vector2 middle, float begin) = (_fillOrigin & 3) switch
                {
                    0 => (new Vector2(0.5f, 0), 0f), 1 => (new Vector2(0, 0.5f), 270f), 2 => (new Vector2(0.5f, 1), 180f), _ => (new Vector2(1, 0.5f), 90f),
                };
                Fan(mesh, place, uv, middle, (_fillOrigin & 1) == 0 ? new Vector2(0.5f, 1) : new Vector2(1, 0.5f), begin, 180, share);
                break;
            }
            default:
                Fan(mesh, place, uv, new Vector2(0.5f, 0.5f), new Vector2(0.5f, 0.5f), 270 + 90 * (_fillOrigin & 3), 360, share);
                break;
        }
    }

    static Rect Share(Rect r, int axis, float share, bool fromEnd)
    {
        Vector2 position = r.position, size = r.size;
        if (fromEnd) position[axis] += size[axis] * (1 - share);
        size[axis] *= share;
        return new Rect(position, size);
    }

    /// <summary>A part of the rectangle around one of its points.</summary>
    /// <param name="mesh">The mesh it goes into.</param>
    /// <param name="place">The whole rectangle.</param>
    /// <param name="uv">The whole picture.</param>
    /// <param name="center">The point, as a share of the rectangle.</param>
    /// <param name="reach">From the point to the edges: each quarter is as wide and high as this, and takes an equal share.</param>
    /// <param name="begin">Where the full turn begins, counter-clockwise.</param>
    /// <param name="turn">The full turn.</param>
    /// <param name="share">The part of the turn that shows.</param>
    void Fan(MeshBuffer mesh, Rect place, Rect uv, Vector2 center, Vector2 reach, float begin, float turn, float share)
    {
        float from = _fillClockwise ? begin + turn * (1 - share) : begin, to = from + turn * share;
        if (turn == 360 && _fillClockwise) { from = begin - turn * share; to = begin; }
        int hub = mesh.vertexCount;
        Add(center);
        Add(OnEdge(from));
        for (float corner = 45 + 90 * MathF.Floor((from - 45) / 90 + 1); corner < to; corner += 90) Add(OnEdge(corner));
        Add(OnEdge(to));
        for (int i = hub + 1; i + 1 < mesh.vertexCount; i++) mesh.AddTriangle(hub, i + 1, i);

        Vector2 OnEdge(float degrees)
        {
            float x = MathF.Cos(degrees * Maths.ToRadians), y = MathF.Sin(degrees * Maths.ToRadians);
            return center + new Vector2(x, y) / MathF.Max(MathF.Abs(x), MathF.Abs(y)) * reach;
        }

        void Add(Vector2 at)
        {
            Vector2 p = place.position + place.size * at, t = uv.position + uv.size * at;
            mesh.AddVertex(p, color, new Vector4(t.x, t.y, 0, 0));
        }
    }
}
