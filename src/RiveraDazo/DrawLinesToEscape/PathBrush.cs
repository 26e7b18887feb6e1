namespace DrawLinesToEscape;

/// <summary>Draws the player's stroke, one for each try, and sends a star along it.</summary>
/// <remarks>It looks before the hint panel does, or the press that closes the panel would begin a stroke.</remarks>
[ClassOrder(-1)]
public class PathBrush : Component
{
    /// <summary>Strokes that end within this distance of their start do not count: nothing is cut by them, and nothing lost.</summary>
    const float LeastSpan = 0.2f;
    const float LeastStep = 1e-10f;

    /// <summary>Where the last stroke began and ended.</summary>
    public static Vector2 beginPos, lastPos;

    /// <summary>Kept: also while the next stroke is drawn, whose end is still that of the last one.</summary>
    public static bool counts => Vector2.Distance(beginPos, lastPos) > LeastSpan;

    public float width = 0.1f;
    public Material brush;

    /// <summary>The template of what flies.</summary>
    public GameObject star;

    /// <summary>The stroke of this try.</summary>
    [NotStored] public LineRenderer currentLR;
    [NotStored] public Vector2 previousPoint;
    [NotStored] public Vector3[] v3 = [];

    /// <summary>The star's flight is over; a star is wanted; a stroke may begin.</summary>
    [NotStored] public bool complete, create, canDraw;

    /// <summary>Stars in flight: none or one.</summary>
    [NotStored] public int starNum;

    Camera camera;
    readonly List<PointerHit> hits = new();

    public override void Start()
    {
        camera = GetComponent<Camera>();
        canDraw = true;
        beginPos = lastPos = default;
    }

    public override void Update()
    {
        if (IsOverButton()) return;
        if (create && starNum < 1)
        {
            Copy(star, v3[1], Rotation.identity, transform);
            create = false;
            starNum++;
        }
        if (!canDraw) return;
        Vector3 point = camera.ScreenToWorldPoint(Input.mousePosition);
        point.z = 0;
        if (Input.GetMouseButtonDown(0)) Begin(point);
        // Kept: a stroke that was let go over a button stays, unfinished, until another begins.
        if (currentLR == null) return;
        if (Input.GetMouseButton(0) && (previousPoint - (Vector2)point).sqrMagnitude >= LeastStep) Add(point);
        if (Input.GetMouseButtonUp(0)) End(point);
    }

    internal bool IsOverButton()
    {
        EventSystem.current.RaycastAll(new PointerEvent { position = Input.mousePosition }, hits);
        return hits.Exists(hit => hit.gameObject.tag is "tag15" or "tag16");
    }

    void Begin(Vector3 point)
    {
        var stroke = new GameObject("LineRenderer") { tag = "tag1" };
        currentLR = stroke.AddComponent<LineRenderer>();
        (currentLR.sharedMaterial, currentLR.widthMultiplier, currentLR.inWorld) = (brush, width, false);
        currentLR.startWidth = currentLR.endWidth = 1;
        stroke.transform.SetParent(transform);
        Add(point);
        beginPos = point;
        guid.End();
    }

    void Add(Vector3 point)
    {
        currentLR.points.Add(point);
        previousPoint = point;
    }

    void End(Vector3 point)
    {
        Add(point);
        lastPos = point;
        create = true;
        canDraw = false;
        v3 = currentLR.points.ToArray();
    }

    /// <summary>The star has come to an end, and the next stroke begins without this one.</summary>
    public void Complete(bool keepsObject)
    {
        complete = true;
        if (currentLR != null) Destroy(keepsObject ? currentLR : currentLR.gameObject);
    }

    /// <summary>Takes away all that lies below an object, such as the strokes of a brush.</summary>
    public static void clear(GameObject parent)
    {
        foreach (Transform child in parent.transform) Destroy(child.gameObject);
    }

    /// <summary>The try did not count: the player draws again.</summary>
    public void Ready()
    {
        complete = create = false;
        canDraw = true;
        starNum = 0;
    }
}
