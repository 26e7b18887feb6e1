using vusk;

namespace PimzoParkingMaster;

/// <summary>
/// A car that drives along the line which a finger draws from its start marker. When the finger lifts, every car that has a way
/// sets out. <see cref="Car1"/> to <see cref="Car4"/> are one for each colour.
/// </summary>
public abstract class PathCar : Component
{
    const float Speed = 5, TurnSeconds = 0.1f;

    /// <summary>The line floats so high over the ground.</summary>
    const float Lift = 0.15f;

    /// <summary>Where a new piece of the way is felt for obstacles, from how high, and in shares of its length.</summary>
    const float ProbeHeight = 0.5f;
    static readonly float[] probes = [0.5f, 0.25f, 0.75f, 0.125f, 0.375f, 0.625f, 0.875f];

    /// <summary>From the spot's middle.</summary>
    const float SpotReach = 1;
    const float ParkSeconds = 0.25f;

    public Camera cam;
    public List<Vector3> linePoints = new();
    public LineRenderer lineRenderer1;
    public float startWidth = 0.24f, endWidth = 0.24f;

    /// <summary>A finger that moved less than this adds no point.</summary>
    public float threshold = 0.12f;

    /// <summary>Points closer than this are drawn, but not driven to.</summary>
    public float mindistance = 0.1f;

    /// <summary>How many points the drawn line has.</summary>
    public int lineCount;
    public Transform mycar;
    public Vector3 lastPos, mouseWorld, startrotation;
    public RayHit hit;

    /// <summary>The way can be drawn on. (The name is fixed; it ends when the spot is reached.)</summary>
    public bool reachedEnd;

    /// <summary>Another car's way is being drawn.</summary>
    public bool othermove;
    public IngameUi ui;

    /// <summary>The point of the way that it drives to.</summary>
    public int i;

    /// <summary>Stars that fly when it crashes.</summary>
    public ParticleSystem stars;
    public SoundSource bang;

    /// <summary>Where a line cannot go on.</summary>
    public SoundClip refusal;

    /// <summary>Signs on its roof: it has a way and waits for the finger to lift, and then all set out at once.</summary>
    public GameObject wait, go;

    PathCar[] others;
    Transform spot;

    /// <summary>A ring around its start, as long as it has no way.</summary>
    ParticleSystem call;
    Body body;
    Vector3 startPosition;
    bool isDriving, isWrecked;

    /// <summary>All are parked: no finger takes one away any more.</summary>
    bool isAtFeast;

    /// <summary>This stroke has led to the spot: what the finger does after it changes nothing.</summary>
    bool isStrokeDone;

    /// <summary>The finger was told already that the line cannot follow.</summary>
    bool isRefused;

    protected abstract int slot { get; }

    /// <summary>What it drives along.</summary>
    protected abstract List<Vector3> way { get; }

    /// <summary>Its own way is being drawn.</summary>
    protected abstract bool isDrawn { get; set; }

    string startTag => "Car" + slot + "Pos";
    public string endTag => "Car" + slot + "Endpos";

    public override void Start()
    {
        body = GetComponent<Body>();
        if (mycar == null) mycar = transform;
        if (cam == null) cam = Camera.main;
        if (ui == null) ui = FindObject<IngameUi>();
        others = [.. FindObjects<PathCar>().Where(c => c != this)];
        (startPosition, startrotation) = (mycar.position, mycar.localEulerAngles);
        call = GameObject.FindWithTag(startTag).GetComponentInChildren<ParticleSystem>();
        spot = GameObject.FindWithTag(endTag).transform;
        ClearWay();
    }

    public override void LateUpdate()
    {
        if (!isAtFeast) Listen();
        if (isDriving) Drive(Speed * Clock.deltaTime);
        // A car alone waits for nobody.
        wait.SetActive(others.Length > 0 && way.Count > 0 && !isWrecked && (isDrawn || othermove));
    }

    void Listen()
    {
        if (!Input.GetMouseButtonUp(0))
        {
            if (Input.GetMouseButton(0) && PimzoParkingMasterEnter.Instance.State() != GAME_STATE.PAUSE) Draw();
            return;
        }
        // A quick finger moves on in the frame in which it lifts.
        if (isDrawn) Draw();
        LetGo();
    }

    void LetGo()
    {
        // One that is under way goes on.
        if (!isDriving && !isWrecked && i < way.Count)
        {
            isDriving = true;
            AudioManager.instance.Rotation();
            if (others.Length > 0) ShowGo();
        }
        isDrawn = reachedEnd = isStrokeDone = false;
        foreach (PathCar other in others) other.othermove = false;
    }

    void ShowGo()
    {
        const float Seconds = 0.9f;
        go.SetActive(true);
        go.transform.PunchScale(Vector3.one * 0.7f, Seconds / 2, 3);
        CallLater(nameof(HideGo), Seconds);
    }

    void HideGo() => go.SetActive(false);

    void Draw()
    {
        if (othermove || !Physics.Raycast(cam.ScreenPointToRay(Input.mousePosition), out hit)) return;
        if (hit.collider.tag == startTag) BeginWay();
        else if (hit.collider.tag == endTag && reachedEnd)
        {
            (reachedEnd, isStrokeDone) = (false, true);
            lastPos = startPosition;
        }
        else if (hit.collider.tag == "Ground")
        {
            mouseWorld = hit.point + Vector3.up * Lift;
            if (!reachedEnd && !isStrokeDone && !isWrecked && way.Count > 0 && others.All(c => !c.isDrawn) && Vector3.Distance(mouseWorld, linePoints[^1]) <= 2 * startWidth) GoOn();
            if (reachedEnd) Extend();
        }
        else if (reachedEnd) Refuse();
    }

    void BeginWay()
    {
        bool isTouched = !isDrawn;
        reachedEnd = isDrawn = true;
        foreach (PathCar other in others) other.myreset();
        if (isWrecked) AfterBlast();
        else Obstacle.PutAllBack();
        if (way.Count > 0)
        {
            Halt();
            mycar.TweenLocalRotation(startrotation, TurnSeconds);
            mycar.TweenPosition(startPosition, 0.01f);
            ClearWay();
        }
        if (isTouched) mycar.PunchScale(Vector3.one * 0.15f, 0.3f);
        lastPos = startPosition;
    }

    /// <summary>A finger that comes back to the end of a line draws on from there.</summary>
    void GoOn()
    {
        reachedEnd = isDrawn = true;
        foreach (PathCar other in others) other.othermove = true;
        lastPos = linePoints[^1];
    }

    void Extend()
    {
        float moved = Vector3.Distance(lastPos, mouseWorld);
        if (float.IsInfinity(moved) || moved <= threshold) return;
        if (!probes.All(IsFree))
        {
            Refuse();
            return;
        }
        isRefused = false;
        lastPos = mouseWorld;
        linePoints.Add(mouseWorld);
        if (moved > mindistance) way.Add(mouseWorld);
        call.Stop();
        ShowLine();
    }

    /// <summary>Its line swells for a moment.</summary>
    void Refuse()
    {
        if (isRefused) return;
        isRefused = true;
        bang.PlayOnce(refusal);
        Tweens.To(() => lineRenderer1.widthMultiplier, v => lineRenderer1.widthMultiplier = v, 1, 0.4f).From(2).TiedTo(lineRenderer1);
    }

    /// <summary>Whether nothing but ground lies there. What is taller than the probe's height does not stop it.</summary>
    bool IsFree(float share) =>
        Physics.Raycast(Vector3.Lerp(mouseWorld, lastPos, share) + Vector3.up * ProbeHeight, Vector3.down, out RayHit below)
        && (below.collider.tag == "Ground" || below.collider.tag == startTag || below.collider.tag == endTag);

    void ShowLine()
    {
        (lineRenderer1.startWidth, lineRenderer1.endWidth) = (startWidth, endWidth);
        for (; lineCount < linePoints.Count; lineCount++) lineRenderer1.points.Add(linePoints[lineCount]);
    }

    void ClearWay()
    {
        way.Clear();
        linePoints.Clear();
        lineRenderer1.points.Clear();
        lineCount = 0;
        Vector3 start = startPosition + Vector3.up * Lift;
        linePoints.AddRange([start, start]);
        ShowLine();
        call.Play();
    }

    void Drive(float rest)
    {
        while (i < way.Count)
        {
            // The points float; the car stays on the ground.
            Vector3 goal = way[i];
            goal.y = startPosition.y;
            Vector3 ahead = goal - mycar.position;
            if (ahead.magnitude > 0.001f) mycar.rotation = Rotation.Slerp(mycar.rotation, Rotation.LookRotation(ahead), MathF.Min(1, Clock.deltaTime / TurnSeconds));
            if (ahead.magnitude > rest)
            {
                mycar.position += ahead.normalized * rest;
                return;
            }
            mycar.position = goal;
            rest -= ahead.magnitude;
            i++;
        }
        isDriving = false;
        if (Vector3.Distance(mycar.position, spot.position) < SpotReach) Park();
    }

    /// <summary>Its way ends before the marker, wherever the finger was last on the ground: it rolls on between the lines.</summary>
    void Park()
    {
        float turn = spot.eulerAngles.y + (Vector3.Dot(spot.forward, mycar.forward) < 0 ? 180 : 0);
        mycar.TweenPosition(new Vector3(spot.position.x, startPosition.y, spot.position.z), ParkSeconds);
        mycar.TweenRotation(new Vector3(0, turn, 0), ParkSeconds);
    }

    public void Cheer()
    {
        isAtFeast = true;
        mycar.PunchScale(new Vector3(0.16f, 0.3f, 0.16f), 1.2f, 4);
    }

    void Halt()
    {
        (isDriving, i) = (false, 0);
        HideGo();
        Tweens.Stop(mycar);
        mycar.localScale = Vector3.one;
    }

    void PutBack()
    {
        Halt();
        mycar.position = startPosition;
        mycar.localEulerAngles = startrotation;
    }

    /// <summary>Another car's way is being drawn: this one goes back to its start, and keeps its own.</summary>
    public void myreset()
    {
        if (isWrecked) AfterBlast();
        PutBack();
        (isDrawn, othermove) = (false, true);
    }

    public override void OnCollisionEnter(Collision touch)
    {
        if (isWrecked) return;
        string tag = touch.collider.tag;
        if (tag.Contains("car") && touch.collider.GetComponent<FinishPoint>() == null)
        {
            Wreck(2);
            touch.body.freeze = Freeze.None;
            touch.body.Explode(200, Vector3.forward, 50);
        }
        else if (tag == "Obstacles")
        {
            if (!name.Contains("Truck")) Wreck(0.5f);
            else if (touch.body != null) Bowl(touch.body);
        }
    }

    /// <summary>A truck is moved by hand, so what it runs into would hardly notice.</summary>
    void Bowl(Body skittle)
    {
        Vector3 aside = skittle.position - mycar.position;
        aside.y = 0;
        skittle.AddForce(aside.normalized * 7 + Vector3.up * 4, ForceMode.VelocityChange);
        skittle.AddTorque(Vector3.Cross(Vector3.up, aside) * 9, ForceMode.VelocityChange);
        bang.Play();
    }

    void Wreck(float seconds)
    {
        isWrecked = true;
        // A line that is being drawn ends with it.
        isDrawn = reachedEnd = false;
        Halt();
        stars.Play();
        bang.Play();
        body.freeze = Freeze.None;
        body.Explode(10, Vector3.up, 5);
        CallLater(nameof(AfterBlast), seconds);
    }

    void AfterBlast()
    {
        CancelCalls(nameof(AfterBlast));
        isWrecked = false;
        (body.velocity, body.angularVelocity) = (Vector3.zero, Vector3.zero);
        body.freeze = Freeze.All;
        PutBack();
        ClearWay();
        // A truck that still drives has bowled its own over.
        if (!others.Any(car => car.isDriving)) Obstacle.PutAllBack();
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag != "Coin" || other.GetComponent<COINS>() != null) return;
        other.gameObject.AddComponent<COINS>();
        Destroy(other.gameObject, 2);
        ui.AddCoin();
        AudioManager.instance.Coin();
    }
}
