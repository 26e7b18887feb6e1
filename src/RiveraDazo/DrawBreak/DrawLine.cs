/*
 * Turns finger movement into strokes, and strokes into pieces of the cart. Update projects the
 * pointer onto the stroke plane and hands it to Begin, Continue and End, which fill the current
 * Line with points and axle links and take ink from race.CarCount. StartRace then settles the axle
 * points, lets MakePieces fill carL and carR, and destroys the lines. The cart's own StartRace has
 * to come after it, since that frees the pieces standing there.
 */
namespace DrawBreak;

/// <summary>
/// The panel on which one draws, in the plane of the cart's left side. At the start of the race each stroke becomes a row of
/// stiff pieces, on both sides of the cart.
/// </summary>
public class DrawLine : Component
{
    /// <summary>A straight run that is longer becomes a piece of its own.</summary>
    public static float CAR_ITEM_LENGTH = 0.3f;

    /// <summary>Between two points of a stroke, and what one unit of ink draws.</summary>
    public static float DIAMETER = 0.5f;

    /// <summary>How close to an axle point a stroke links to it.</summary>
    const float AxleReach = 0.3f;

    /// <summary>A last point that lies closer costs nothing.</summary>
    const float LeastEnd = 0.02f;

    const float Edge = 0.05f;

    /// <summary>Starts the race.</summary>
    public static GameObject Btn;

    public float lineWidth = 0.1f;
    public Material material;

    /// <summary>The template of a piece.</summary>
    public GameObject carItem;

    /// <summary>Seconds until one may draw.</summary>
    public float lockTime = 1;

    [NotStored] public List<Line> lineList = new();
    [NotStored] public bool DRAW_LOCK = true;

    GameObject item, lineGo;
    LineRenderer line;
    Transform carLParent, carRParent;
    Vector3 curLinePos, MinLimit, MaxLimit;
    bool mouseDown, drawing;
    float lockTimer;

    static GameManager race => GameManager.instance;
    static PlayerCtrl cart => race.charactor;
    Line stroke => lineList[^1];

    public override void Awake()
    {
        Btn = transform.Find("BUTTON Race").gameObject;
        if (DrawBreakEnter.Instance.levelNum <= 2) Btn.SetActive(false);
    }

    public override void Start()
    {
        (carLParent, carRParent, item) = (cart.carL, cart.carR, carItem);
        MaxLimit = ToWorld(new Vector3(Screen.width, Screen.height)) - Vector3.one * Edge;
        MinLimit = ToWorld(Vector3.zero) + Vector3.one * Edge;
        // Raises the lower limit to just above the ground, if layer 0 is hit within 10 units below
        // the cart's side.
        if (Physics.Raycast(carLParent.position, Vector3.down, out RayHit ground, 10, 1)) MinLimit.y = ground.point.y + Edge;
    }

    /// <summary>Where a screen point lies in the plane of the strokes.</summary>
    Vector3 ToWorld(Vector3 screen)
    {
        Camera camera = CameraManager.instance.main;
        float plane = cart.carL.position.x;
        // The camera looks along x, so the depth is its x distance to the plane: a camera at 8 and
        // a plane at -1 give 9.
        Vector3 point = camera.ScreenToWorldPoint(new Vector3(screen.x, screen.y, camera.transform.position.x - plane));
        return new Vector3(plane, point.y, point.z);
    }

    bool IsInside(Vector3 p) => p.y > MinLimit.y && p.y < MaxLimit.y && p.z > MinLimit.z && p.z < MaxLimit.z;

    public override void Update()
    {
        if (!race.isDrawing) return;
        lockTimer += Clock.deltaTime;
        if (lockTimer > lockTime) DRAW_LOCK = false;
        // With less than one unit of ink nothing below runs, not even End; a stroke cut short this
        // way stays in lineList and is still built.
        if (item == null || drawing || DRAW_LOCK || race.CarCount < 1) return;
        if (Input.GetMouseButtonDown(0) && !EventSystem.current.IsPointerOver()) Begin(ToWorld(Input.mousePosition));
        if (!mouseDown) return;
        if (Input.GetMouseButton(0)) Continue(ToWorld(Input.mousePosition));
        else End(ToWorld(Input.mousePosition));
    }

    void Begin(Vector3 p)
    {
        Log.Info("StartDraw");
        (line, mouseDown) = (null, true);
        lineGo = new GameObject("Line");
        lineGo.transform.SetParent(cart.transform, false);
        // Listed before it has a point. Its renderer comes with the first point inside the limits,
        // and End knows an empty stroke by the missing line.
        lineList.Add(lineGo.AddComponent<Line>());
        curLinePos = p;
    }

    void Continue(Vector3 p)
    {
        Log.Info("Drawing");
        bool isInside = IsInside(p);
        if (stroke.posList.Count == 0 && isInside)
        {
            stroke.line = line = lineGo.AddComponent<LineRenderer>();
            (line.sharedMaterial, line.startWidth, line.endWidth, line.inWorld) = (material, lineWidth, lineWidth, false);
            Trail(p);
            Take(p);
        }
        if (line == null) return;
        // A link costs no ink and leaves curLinePos alone, so the next distance is still measured
        // from the last paid point.
        if (Link(p)) return;
        if (!isInside) return;
        // The visible trail takes each point inside, posList only those more than DIAMETER from
        // the last.
        Trail(p);
        float far = Vector3.Distance(p, curLinePos);
        if (far <= DIAMETER) return;
        // Rounded down: 0.6 costs one unit, and 1.2 / 0.5 = 2.4 costs two.
        race.CarCount -= (int)(far / DIAMETER);
        Take(p);
    }

    void Take(Vector3 p)
    {
        stroke.posList.Add(p);
        curLinePos = p;
    }

    void Trail(Vector3 p) => line.points.Add(lineGo.transform.InverseTransformPoint(p));

    /// <summary>To the first free axle point that is close.</summary>
    bool Link(Vector3 p)
    {
        foreach (Transform place in cart.axises)
        {
            if (!place.TryGetComponent(out Axis axis) || axis.connected) continue;
            // The axle's height and depth, moved into the stroke plane, where the linking piece
            // begins.
            var axle = new Vector3(carLParent.position.x, place.position.y, place.position.z);
            if (Vector3.Distance(place.position, p) >= AxleReach) continue;
            axis.Connect();
            Trail(p);
            // The stroke itself also passes through this point, so the linking piece meets it
            // there.
            stroke.posList.Add(p);
            stroke.axisList.Add((axle, p));
            return true;
        }
        return false;
    }

    void End(Vector3 p)
    {
        Log.Info("EndDraw");
        mouseDown = false;
        if (line == null)
        {
            lineList.RemoveAt(lineList.Count - 1);
            Destroy(lineGo);
            return;
        }
        if (IsInside(p))
        {
            Trail(p);
            stroke.posList.Add(p);
            // Compares with the point before p. A closing run of 0.3 costs a whole unit, one of
            // 0.01 nothing.
            if (stroke.posList.Count > 1 && Vector3.Distance(p, stroke.posList[^2]) > LeastEnd) race.CarCount--;
        }
        line = null;
    }

    public void StartRace()
    {
        // Ends the swelling first, so that pieces are placed against axle points of their normal
        // size.
        foreach (Transform place in cart.axises)
            if (place.TryGetComponent(out Axis axis)) axis.Settle();
        MakePieces();
        foreach (Line one in lineList) DestroyNow(one.gameObject);
        lineList.Clear();
    }

    void MakePieces()
    {
        drawing = true;
        foreach (Line one in lineList)
        {
            if (one.posList.Count == 0) return;
            foreach ((Vector3 from, Vector3 way, float length) in StrokePieces.Of(one.posList)) Place(from, way, length);
            // The length counts in units of DIAMETER: points 0.2 apart give 0.4.
            foreach ((Vector3 axle, Vector3 point) in one.axisList) Place(axle, (point - axle).normalized, Vector3.Distance(point, axle) / DIAMETER);
            drawing = false;
        }
    }

    void Place(Vector3 from, Vector3 way, float length)
    {
        GameObject left = Copy(item, from, Rotation.identity);
        left.transform.up = way;
        left.transform.SetParent(carLParent);
        // Added before the copy is made, so the right piece gets its own BallCtrl along with the
        // length.
        left.transform.GetChild(0).gameObject.AddComponent<BallCtrl>();
        left.GetComponent<CarItem>().Length = length;

        GameObject right = Copy(left, from, Rotation.identity);
        right.transform.up = way;
        right.transform.SetParent(carRParent);
        Vector3 place = right.transform.localPosition;
        // Zero puts the copy into carR's own plane, while height and depth stay those of the left
        // piece.
        right.transform.localPosition = new Vector3(0, place.y, place.z);
    }
}
