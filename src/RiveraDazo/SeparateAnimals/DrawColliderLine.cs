/*
 * Takes the player's stroke from touch to verdict, driven by Update and the level's CurState. In
 * Draw, AddTouch collects points that keep clear of things, and EndLine either cancels the stroke
 * or hands it to the rope and starts the countdown. In Calculate, CountDown lets the hunters loose
 * and at last calls CheckSuccess, which ends the round through LevelEnter. As long as the rope has
 * pieces after Draw, FollowRope redraws the line from them and sets the speed of the posts. The
 * list colliderPos serves both phases: first the stroke, later the rope's present course.
 */
using vusk;

namespace SeparateAnimals;

/// <summary>
/// The stroke that becomes a rope. While it is drawn it goes round animals and obstacles; then the posts reel it in, the hunters
/// are let loose, and where everybody stands decides the round.
/// </summary>
public class DrawColliderLine : Component
{
    /// <summary>
    /// The x of the line's two ends. Pieces beyond them count neither for the picture nor for the
    /// area.
    /// </summary>
    const float leftC = -2.9f, rightC = 2.9f;
    const float Width = 0.2f, Thickness = 0.01f, LeastStep = 0.1f, Smoothness = 0.05f;

    /// <summary>Metres: a line shorter than a finger is none, and only an end so near the other ring finishes a rope.</summary>
    const float Finger = 0.4f, Reach = 1.3f;

    /// <summary>Seconds of the countdown.</summary>
    const float AttackTime = 4, EarlyEnd = 4.5f, TotalTime = 5;

    /// <summary>Degrees a second.</summary>
    const int FullSpeed = 2000;

    /// <summary>The posts stop when the rope has so few points left, and so many more for each animal that it lies around.</summary>
    const int ShortRope = 38, RopeAround = 10;

    /// <summary>The far side of the hunters' half, which closes the area above the rope.</summary>
    static readonly Vector2 topLeft = new(-3, 3.5f), topRight = new(3, 3.5f);

    public Camera mCamera;
    public Rope mRope;
    public LRRope mLeftRope, mRightRope;
    public int MaxRopeCount = 150;
    public RefusedLine refused;

    /// <summary>
    /// The last touch that was accepted; the next must lie more than LeastStep from it.
    /// </summary>
    [NotStored] public Vector3 upPoint;
    [NotStored] public List<Vector3> colliderPos = new();
    /// <summary>
    /// Seconds since the countdown began.
    /// </summary>
    [NotStored] public float CalculateTime;
    /// <summary>
    /// isSnagged holds from the first refused touch until a point is accepted again, so that sound
    /// and complaint come once.
    /// </summary>
    bool _Fail, isSnagged;
    LineRenderer _curLine;
    LevelEnter curLevelEnter;

    static bool isOverInterface => EventSystem.current != null && EventSystem.current.IsPointerOver();

    public override void Start()
    {
        _curLine = GetComponent<LineRenderer>();
        _curLine.inWorld = false;
        _curLine.points.Clear();
        _curLine.startWidth = _curLine.endWidth = Width;
        // Fetched once, so SeparateAnimalsEnter must know its level before this Start runs.
        curLevelEnter = SeparateAnimalsEnter.Instance.curLevelEnter;
        EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    }

    /// <summary>
    /// Undoes the listener of Start, so that a reset does not call a destroyed component.
    /// </summary>
    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);

    /// <summary>
    /// Runs on Battle_Reset. LevelEnter has set the state back to Draw by then, and without pieces
    /// there is nothing left for FollowRope.
    /// </summary>
    public void ReSet()
    {
        Clear();
        mRope.DestroyChildren();
    }

    void Clear()
    {
        colliderPos.Clear();
        isSnagged = false;
        _curLine.points.Clear();
    }

    void ShowLine(IEnumerable<Vector3> points)
    {
        _curLine.points.Clear();
        _curLine.points.AddRange(points);
    }

    void ShowSmoothLine() => ShowLine(LineSmoother.SmoothLine(colliderPos.Count, colliderPos, Smoothness));

    /// <summary>Shows in time that the rope does not reach.</summary>
    void ShowLength()
    {
        // Adds the ways from both ends of the stroke to the posts, so it needs at least one point.
        // With pieces 0.1 long and 150 allowed, the line turns red beyond 15. Within the limit it
        // becomes white, which also ends the red of a snag.
        float length = 0;
        for (int i = 1; i < colliderPos.Count; i++) length += Vector3.Distance(colliderPos[i - 1], colliderPos[i]);
        length += Vector3.Distance(colliderPos[0], Near().transform.position) + Vector3.Distance(colliderPos[^1], Far().transform.position);
        _curLine.startColor = _curLine.endColor = length > MaxRopeCount * CreateRope.LengthOf(mRope) ? Palette.Get("red") : Color.white;
    }

    public override void Update()
    {
        if (curLevelEnter.CurState == GameState.Draw)
        {
            if (SeparateAnimalsEnter.Instance.State() != GAME_STATE.PLAYING) return;
            DrawLine();
        }
        // The state is read anew here: when EndLine has just accepted a rope, the countdown starts
        // in the same frame.
        if (curLevelEnter.CurState == GameState.Calculate) CountDown();
        if (curLevelEnter.CurState != GameState.Draw && mRope.transform.childCount > 0) FollowRope();
    }

    void DrawLine()
    {
        if (Input.GetMouseButtonDown(0) && !isOverInterface)
        {
            colliderPos.Clear();
            isSnagged = false;
        }
        if (Input.GetMouseButton(0) && !isOverInterface && !_Fail) AddTouch();
        if (Input.GetMouseButtonUp(0)) EndLine();
    }

    void AddTouch()
    {
        Vector2 touch = mCamera.ScreenPointToRay(Input.mousePosition).origin;
        // An animal lies on the meadow, so both are found there.
        var point = Probe2D.Point(touch);
        // Things are looked for before the meadow, since a touch on one must not add a point.
        // Before the stroke has begun, such a touch is simply ignored.
        if (Array.Find(Physics2D.Overlap(point, GameLayer.Things), _ => true).Exists(out Collider2D thing))
        {
            if (colliderPos.Count > 0) Snag(thing);
            return;
        }
        // Off the meadow no point is added, but the stroke goes on when the finger returns.
        if (!Array.Exists(Physics2D.Overlap(point, GameLayer.Surface), c => c.name == "DrawHit")) return;
        if (colliderPos.Count == 0)
        {
            colliderPos.Add(upPoint = touch);
            ShowLine(colliderPos);
            ShowLength();
        }
        else if (Vector3.Distance(touch, upPoint) > LeastStep)
        {
            // A quick finger can jump over a thing between two frames, so the way from the last
            // point is probed as well as the touch itself.
            if (FindObstacle(colliderPos[^1], touch).Exists(out Collider2D obstacle))
            {
                ShowLine(colliderPos);
                Snag(obstacle);
                return;
            }
            colliderPos.Add(upPoint = touch);
            isSnagged = false;
            ShowSmoothLine();
            ShowLength();
        }
    }

    /// <summary>The line goes no farther: it is red until the finger finds a way round, and whatever stands there says so.</summary>
    void Snag(Collider2D thing)
    {
        _curLine.startColor = _curLine.endColor = Palette.Get("red");
        // The red is set at each refused touch; what follows happens once per snag.
        if (isSnagged) return;
        isSnagged = true;
        curLevelEnter.soundManager.PlayRefusal();
        if (thing.GetComponent<BaseAnimal>().Exists(out BaseAnimal animal)) animal.Complain();
        else thing.transform.PunchScale(thing.transform.localScale * 0.15f, 0.35f);
    }

    /// <summary>
    /// The nearer side wins: from x = -1 it is 1.9 to the left and 3.9 to the right. Exactly in the
    /// middle counts as right.
    /// </summary>
    bool BeginsLeft() => colliderPos[0].x - leftC < rightC - colliderPos[0].x;
    LRRope Near() => BeginsLeft() ? mLeftRope : mRightRope;
    LRRope Far() => BeginsLeft() ? mRightRope : mLeftRope;

    void EndLine()
    {
        _Fail = false;
        if (isOverInterface || colliderPos.Count == 0) return;
        // Measured from the first point and not from end to end, so a loop that returns to its
        // start is still a stroke.
        if (colliderPos.TrueForAll(point => Vector3.Distance(point, colliderPos[0]) < Finger))
        {
            Clear();
            return;
        }
        (LRRope near, LRRope far) = (Near(), Far());
        if (Vector2.Distance(colliderPos[^1], far.transform.position) > Reach)
        {
            Cancel("绳子没有连到对面");
            return;
        }
        // The nodes run from the near post to the far one, whichever side the stroke began on.
        // Both posts were looked up beforehand, while the first point was still the finger's.
        colliderPos.Insert(0, near.transform.position);
        colliderPos.Add(far.transform.position);
        // The rope gets this very list, not a copy, so clearing colliderPos after a cancelled
        // stroke empties the nodes too.
        mRope.nodes = colliderPos;

        // Counts the pieces without building them; exactly MaxRopeCount is still allowed. The link
        // to the far post is new, so it is probed for obstacles here.
        int count = mRope.calcuteRope().Count;
        Log.Info("绳子数量：" + count);
        if (count > MaxRopeCount) Cancel("绳子数量过多 取消绳子");
        else if (CheckLineTouchObstacle(colliderPos[^2], colliderPos[^1])) Cancel("绳子穿过障碍");
        else BeginCountDown();
    }

    void Cancel(string reason)
    {
        Log.Info(reason);
        // Must come before Clear, which empties the list handed over here.
        refused.Show(colliderPos);
        curLevelEnter.soundManager.PlayRefusal();
        Clear();
    }

    void BeginCountDown()
    {
        // From here on Update no longer takes touches. UpdateRope reads the nodes that EndLine has
        // just set.
        curLevelEnter.CurState = GameState.Calculate;
        mRope.UpdateRope();
        CalculateTime = 0;
        curLevelEnter.battleView.ShowDeadTime();
        curLevelEnter.HideTip();
        curLevelEnter.SetRenIdleOrWalk("walk");
        curLevelEnter.soundManager.PlayRope();
    }

    public bool CheckLineTouchObstacle(Vector3 start, Vector3 end) => FindObstacle(start, end) != null;

    /// <summary>
    /// Returns the first thing on the straight way, or null. More than a question: an animal that
    /// is hit complains at once, also when called through CheckLineTouchObstacle.
    /// </summary>
    static Collider2D FindObstacle(Vector3 start, Vector3 end)
    {
        Vector2 way = end - start;
        // The box lies on the middle of the way and is turned along it. A way of (0, 2) gives a
        // box of 2 by 0.01 at 90 degrees, as the clockwise angle from the way to the x axis is the
        // way's own counter-clockwise angle.
        var box = Probe2D.Box((start + end) / 2, new Vector2(way.magnitude, Thickness), VectorAngle(way, new Vector2(1, 0)));
        Collider2D[] hit = Physics2D.Overlap(box, GameLayer.Things);
        if (hit.Length == 0) return null;
        Log.Info("hit==  " + hit[0].name);
        if (hit[0].GetComponent<BaseAnimal>().Exists(out BaseAnimal animal)) animal.Complain();
        return hit[0];
    }

    /// <summary>From one way to another, clockwise, in degrees.</summary>
    public static float VectorAngle(Vector2 from, Vector2 to)
    {
        const float Least = 1e-15f;
        float lengths = from.magnitude * to.magnitude;
        // Without a direction there is no angle, and the division below would fail.
        if (lengths < Least) return 0;
        // Rounding can push the quotient just past 1, where Acos gives NaN.
        float angle = MathF.Acos(Math.Clamp(Vector2.Dot(from, to) / lengths, -1, 1)) * Maths.ToDegrees;
        return from.x * to.y - from.y * to.x > 0 ? -angle : angle;
    }

    void CountDown()
    {
        curLevelEnter.battleView.UpdateDeadTime(CalculateTime, TotalTime);
        float before = CalculateTime;
        CalculateTime += Clock.deltaTime;
        // Tests the crossing, not the time alone, so the attack starts once, say between 3.99 and
        // 4.01, however long the frame.
        if (before < AttackTime && CalculateTime >= AttackTime) StartAttack();
        // From 4.5 seconds the round ends as soon as no hunter is attacking, and at 5 in any case.
        // GameOver then leaves Calculate, so the verdict falls once.
        if (CalculateTime >= TotalTime) CheckSuccess();
        else if (CalculateTime >= EarlyEnd) CheckAtkOver();
    }

    AttackAnimal[] Hunters() => curLevelEnter.GetComponentsInChildren<AttackAnimal>();
    DefenseAnimal[] Prey() => curLevelEnter.GetComponentsInChildren<DefenseAnimal>();

    public void StartAttack()
    {
        foreach (AttackAnimal hunter in Hunters()) hunter.CanAttack();
        curLevelEnter.soundManager.PlayRoar();
    }

    public void CheckAtkOver()
    {
        if (!Array.Exists(Hunters(), hunter => hunter.IsAttacking())) CheckSuccess();
    }

    public void CheckSuccess()
    {
        bool result = !checkBeContain() && checkArea2();
        // Has to precede GameOver, which reports the loss.
        if (!result) CountSaved();
        curLevelEnter.GameOver(result);
        curLevelEnter.battleView.ShowResault(result);
    }

    /// <summary>For the card at the end. Where nobody was eaten, it would look like a win.</summary>
    void CountSaved()
    {
        DefenseAnimal[] prey = Prey();
        // Of five prey with two eaten, reached is 3 and goal 5; with none eaten both stay
        // untouched.
        int saved = prey.Count(a => !a.isDead);
        if (saved < prey.Length) (SeparateAnimalsEnter.Instance.reached, SeparateAnimalsEnter.Instance.goal) = (saved, prey.Length);
    }

    public bool checkBeContain() => Array.Exists(Hunters(), a => a.checkBeContain()) || Array.Exists(Prey(), a => a.checkBeContain());

    /// <summary>The rope's pieces between the posts, in their order.</summary>
    List<Vector3> RopePoints()
    {
        // Child order is building order, so the points run from the post where the stroke began to
        // the other.
        var points = new List<Vector3>();
        foreach (Transform segment in mRope.transform)
            if (segment.position.x is > leftC and < rightC) points.Add(segment.position);
        return points;
    }

    void FollowRope()
    {
        List<Vector3> points = RopePoints();
        if (points.Count == 0) return;
        // A new list, so the rope's nodes stay as they were. The ends inserted below land in
        // colliderPos too, and are drawn and counted with the rest.
        colliderPos = points;
        Vector3 left = new(leftC, 0, 0), right = new(rightC, 0, 0);
        bool beginsLeft = rightC - points[0].x > points[0].x - leftC;
        points.Insert(0, beginsLeft ? left : right);
        points.Add(beginsLeft ? right : left);
        ShowSmoothLine();
        UpdateRopeSpeed(points.Count);
    }

    /// <summary>
    /// Takes the number of line points, both ends included. With 150 allowed, 76 points give full
    /// speed, 75 give 1000 and 60 give 800. Below 38 the posts stop; two surrounded animals raise
    /// that to 58.
    /// </summary>
    public void UpdateRopeSpeed(int count)
    {
        int speed = FullSpeed;
        if (count <= MaxRopeCount / 2)
        {
            int surrounded = Hunters().Count(a => a.checkBeContain()) + Prey().Count(a => a.checkBeContain());
            speed = count < RopeAround * surrounded + ShortRope ? 0 : (int)(count / (float)MaxRopeCount * FullSpeed);
        }
        // Opposite signs turn the two wheels against each other.
        mRightRope.setSpeed(speed);
        mLeftRope.setSpeed(-speed);
    }

    /// <summary>Whether the rope parts all hunters from all prey, as many of the one as of the other.</summary>
    public bool checkArea2()
    {
        List<Vector3> points = RopePoints();
        if (points.Count == 0) return false;
        bool beginsLeft = points[0].x - leftC < rightC - points[0].x;
        Vector2 left = new(leftC, 0), right = new(rightC, 0);
        // The upper corners follow from the far end back to the near one; in the other order the
        // outline would cross itself.
        Vector2[] above = beginsLeft
            ? [left, .. points.Select(p => (Vector2)p), right, topRight, topLeft]
            : [right, .. points.Select(p => (Vector2)p), left, topLeft, topRight];

        AttackAnimal[] hunters = Hunters();
        DefenseAnimal[] prey = Prey();
        int huntersIn = hunters.Count(a => PositionPnpoly(above, a.transform.position)), huntersOut = hunters.Length - huntersIn;
        int preyIn = prey.Count(a => PositionPnpoly(above, a.transform.position)), preyOut = prey.Length - preyIn;
        Log.Info(new string('=', 37));
        Log.Info(huntersIn + " " + preyIn);
        Log.Info(huntersOut + " " + preyOut);
        // Three hunters above and three prey below win, as does the reverse. Two against three
        // cannot, however well they are parted.
        return (huntersIn == 0 && preyOut == 0 && huntersOut == preyIn) || (huntersOut == 0 && preyIn == 0 && huntersIn == preyOut);
    }

    /// <summary>Whether a point lies within a polygon.</summary>
    public static bool PositionPnpoly(IReadOnlyList<Vector2> polygon, Vector2 point)
    {
        bool inside = false;
        // j trails i by one and starts at the last corner, which closes the polygon. Without
        // corners the answer is false.
        for (int i = 0, j = polygon.Count - 1; i < polygon.Count; j = i++)
        {
            (Vector2 a, Vector2 b) = (polygon[i], polygon[j]);
            // Counts the edges to the right of the point; an odd number means inside. Level edges
            // fail the first test, so b.y - a.y is not zero. In a square from (0, 0) to (2, 2),
            // the point (1, 1) has just the edge at x = 2 to its right.
            if (a.y > point.y != b.y > point.y && point.x < (b.x - a.x) * (point.y - a.y) / (b.y - a.y) + a.x) inside = !inside;
        }
        return inside;
    }
}
