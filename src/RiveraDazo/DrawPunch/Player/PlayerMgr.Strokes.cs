using System.Collections;
using System.Threading;

namespace DrawPunchEnter;

// A stroke leaves ink, steers the boxer while it grows, and may be a figure that calls for a special blow.
public partial class PlayerMgr
{
    const float RAY_DIS = 100, LIMIT_DRAW = 15;
    const int MostPoints = 1000, Samples = 10;

    /// <summary>Metres on the floor that he follows a stroke. Every figure has its place in them; from there on his fist throws him about.</summary>
    const float LongestWay = 36;

    /// <summary>Seconds from one stroke to the next in which he fights on alone.</summary>
    const float Patience = 2;

    readonly List<LineProxy> lineProxyList = new();
    readonly List<Vector3> linePosList = new();

    /// <summary>The strokes of which the figure consists.</summary>
    GestureData data = new();

    Camera _camera;

    /// <summary>The ink of the present stroke.</summary>
    LineProxy line;

    Vector2 lastInputPos;
    Vector3 lastPos, lastHitPos, lastMovePos;

    /// <summary>From the beginning of the stroke on the floor to where the boxer stood then.</summary>
    Vector3 aside;

    /// <summary>Metres on the floor that the stroke has gone.</summary>
    float way;

    /// <summary>A stroke is being drawn, and its first dash may become a long one.</summary>
    bool ctrlDown, moveContinus;

    /// <summary>When the last stroke went on, in seconds.</summary>
    float strokeTime;

    /// <summary>The finger is down.</summary>
    public bool isDrawing => ctrlDown;

    /// <summary>No stroke has come for a while.</summary>
    public bool isLeftAlone => Clock.time - strokeTime > Patience;

    ShapeRecognizer recognizer;
    readonly float scoreToAccept = 0.75f;

    Camera camera
    {
        get
        {
            if (_camera == null) _camera = GameObject.FindWithTag("UICamera").GetComponent<Camera>();
            return _camera;
        }
    }

    void FindRecognizer() => recognizer = ObjectPool.Instance.Get("Env", "Recognizer", true).GetComponent<ShapeRecognizer>();

    /// <summary>As before the first stroke of a fight.</summary>
    void ForgetStrokes()
    {
        linePosList.Clear();
        data.lines.Clear();
        (line, ctrlDown, IsPlayerMove, CanMove) = (null, false, false, true);
    }

    Vector3 ToRing(Vector3 point) => camera.GetComponent<FloorView>().ToRing(point);

    /// <summary>Between two fights there is nobody to throw, and a stroke that began then would never end.</summary>
    Vector3? CheckHit(Vector2 screenPoint) =>
        itemView is { } boxer && boxer.BodyTR != null ? ToolMgr.Instance.RayToPoint(screenPoint, RAY_DIS, "Default", camera) : null;

    void OnCtrlDown(object[] args) => CheckDown(((PointerEvent)args[0]).position);

    void CheckDown(Vector2 position)
    {
        lastInputPos = position;
        if (CheckHit(position) is not { } hit) return;
        lastHitPos = hit;
        if (line is null)
        {
            CreateLine();
            data.lines.Add(new GestureLine());
        }
        lastPos = hit;
        AddLinePos(hit);
        way = 0;
        aside = itemView.BodyTR.position - ToRing(hit);
        ctrlDown = moveContinus = true;
    }

    void OnCtrlDrag(object[] args)
    {
        Vector2 position = ((PointerEvent)args[0]).position;
        if (CheckHit(position) is not { } hit) return;
        if (!ctrlDown)
        {
            CheckDown(position);
            return;
        }
        if (Vector2.Distance(lastInputPos, position) <= LIMIT_DRAW) return;
        lastMovePos = (hit - lastHitPos).normalized;
        if (CanMove) itemView.MoveToTarget(new Vector2(lastMovePos.x, lastMovePos.y));
        way += Vector3.Distance(ToRing(hit), ToRing(lastHitPos));
        if (CanMove && way < LongestWay) itemView.FlyTo(ToRing(hit) + aside);
        (lastInputPos, lastHitPos) = (position, hit);
        AddLinePos(hit);
        IsPlayerMove = true;
        strokeTime = Clock.time;
    }

    void AddLinePos(Vector3 p)
    {
        if (p == lastPos) AddPoint(p);
        else foreach (Vector3 sample in ToolMgr.Instance.Bezier(lastPos, (lastPos + p) / 2, p, Samples)) AddPoint(sample);
        lastPos = p;
        line?.SetLine(linePosList);
    }

    void AddPoint(Vector3 p)
    {
        AddPos(p);
        data.lines[^1].points.Add(new Vector2(p.x, p.y));
    }

    void AddPos(Vector3 p)
    {
        if (linePosList.Count >= MostPoints) linePosList.RemoveAt(0);
        linePosList.Add(p);
    }

    void CreateLine()
    {
        line = lineProxyList.Find(l => l.State == ItemState.None);
        if (line is null) lineProxyList.Add(line = new LineProxy(ObjectPool.Instance.Get("Env", "Line", true)));
        line.SetData();
    }

    void OnCtrlUp(object[] _)
    {
        if (!ctrlDown) return;
        CoDelegator.Coroutine(RecognizeShape());
        ctrlDown = false;
        line?.HideLine();
        line = null;
        data.lines.Clear();
        linePosList.Clear();
    }

    void OnHideLine(object[] _)
    {
        foreach (LineProxy ink in lineProxyList) ink.ClearData();
        line = null;
    }

    /// <summary>Looks for the figure beside the game; several strokes may be looked at at once.</summary>
    IEnumerator RecognizeShape()
    {
        var copy = new GestureData();
        copy.lines.AddRange(data.lines);
        RecognitionResult result = null;
        Thread thread = Background.Start("shape", () => result = recognizer.Recognize(copy, true));
        yield return null;
        // It takes less than a frame, unless others use the machine; and the same strokes must give the same fight.
        thread.Join();
        if (result is not null) RecognizeCallBack(result.gesture is not null && result.score >= scoreToAccept ? result.gesture.id : "None", copy.lines[^1].points);
        yield return null;
    }

    void RecognizeCallBack(string id, List<Vector2> points)
    {
        if (itemView is null || BattleMgr.Instance.state != BattleState.Game) return;
        if (id == "Circle") itemView.SkillCirecle();
        else if (id == "Triangle") itemView.SkillTriangle();
        else if (id == "TriangleDown") itemView.SkillTriangleDown();
    }
}
