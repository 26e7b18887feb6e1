namespace CastleRaid;

/// <summary>
/// A field of grass that the player digs away. Each dug circle goes into a mask, which hides the grass in the picture, and is cut
/// out of the polygons that hold the soldiers back.
/// </summary>
public partial class GrassEntity : Component
{
    static readonly int mask = PropertyName.Id("_Mask");

    /// <summary>In pixels of the mask, which are the units of the colliders too.</summary>
    public Vector2 Size;

    /// <summary>Half the thickness of the outline.</summary>
    public float EdgeRadius = 3;

    /// <summary>Shows the grass.</summary>
    public Transform BigGrass;

    /// <summary>Colliders and tufts lie below it; its origin is the middle of the layer.</summary>
    public Transform ColliderRoot;

    /// <summary>The mask as seen from the middle of the layer.</summary>
    public Transform BrushRoot;
    public GameObject GrassPrefab, BrushPrefab;
    public Camera MainCamera;
    public GrassGameController Controller;

    /// <summary>How many circles are taken out of the mask in a frame. (The name is fixed: frame.)</summary>
    public int famerCirclePixelCount = 10;

    /// <summary>Written into the mask where nothing grows any more.</summary>
    public Color color = Color.white;

    bool isEmpty => Size.sqrMagnitude < 1e-10f;

    public override void Awake()
    {
        if (isEmpty) return;
        GrassObjectPool.Me.InitPrefabPool(GrassPrefab);
        GrassObjectPool.Me.InitPrefabPool(BrushPrefab);

        _bounds = DrawThenArmyHelp.Around(Size);
        var edge = ColliderRoot.gameObject.AddComponent<EdgeCollider2D>();
        edge.edgeRadius = EdgeRadius;
        edge.points = _bounds;
        _EdgeCollider2DPool.Add(edge);
        _shapeData = [ConvertToIntPointList(_bounds)];

        BigGrass.localScale = new Vector3(Size.x, Size.y, 1);
        tex = new Picture((int)Size.x, (int)Size.y);
        tex.raw.Fill(new Color(1, 1, 1, 0));
        tex.Apply();
        BigGrass.GetComponent<SpriteRenderer>().material.SetTexture(mask, tex);
    }

    public override void Update()
    {
        if (isEmpty || Controller == null || Controller.IsGameOver) return;
        bool isOverInterface = Input.touchCount > 0 && EventSystem.current != null && EventSystem.current.IsPointerOver(Input.GetTouch(0).fingerId);
        if (Input.GetMouseButtonDown(0))
        {
            Controller.DTAMain.Dispatch(EventName.wait);
            isStroke = !isOverInterface;
            if (isOverInterface) return;
            Controller.fristSlide = true;
            OnDownDraw();
        }
        else if (Input.GetMouseButton(0) && isStroke)
        {
            Log.Warning("GetMouseButton!!" + Size + "!!" + Controller.IsGameOver);
            OnMoveDraw();
        }
        else if (Input.GetMouseButtonUp(0))
        {
            if (isOverInterface) return;
            OnUpDraw();
        }
        for (int i = 0; i < famerCirclePixelCount && CirclePixelQueue.TryDequeue(out CirclePixelStruct circle); i++) GetCircleAllPixels(circle.radius, circle.pos);
    }

    public override void OnDestroy()
    {
        foreach (GameObject tuft in _grassPosDic.Values)
            if (tuft != null) GrassObjectPool.Me.SetObj(GrassPrefab.name, tuft);
        _grassPosDic.Clear();
    }

    /// <param name="holeRadius">How wide each hole is.</param>
    public void InitHoleData(Vector2[] holeWorldPositions, int[] holeRadius)
    {
        InitBrushHoleData(holeWorldPositions, holeRadius);
        InitPolygonHoleData(holeWorldPositions, holeRadius);
    }

    void InitBrushHoleData(Vector2[] positions, int[] widths)
    {
        for (int i = 0; i < positions.Length; i++)
            if (CheckPointInRect(positions[i].x, positions[i].y, widths[i]))
                CirclePixelQueue.Enqueue(new CirclePixelStruct { radius = widths[i] / 2, pos = transform.InverseTransformPoint(positions[i]) });
    }

    void InitPolygonHoleData(Vector2[] positions, int[] widths)
    {
        for (int i = 0; i < positions.Length; i++)
        {
            int radius = (int)(widths[i] * 0.5f);
            if (CheckPointInRect(positions[i].x, positions[i].y, radius)) CaculatePolygons(transform.InverseTransformPoint(positions[i]), radius);
        }
    }

    /// <summary>Whether a point of the world lies in the layer or at most that far outside.</summary>
    public bool CheckPointInRect(float x, float y, int r)
    {
        Vector2 middle = transform.position;
        var outside = new Vector2(MathF.Max(0, MathF.Abs(x - middle.x) - Size.x / 2), MathF.Max(0, MathF.Abs(y - middle.y) - Size.y / 2));
        return outside.sqrMagnitude <= (float)r * r;
    }
}
