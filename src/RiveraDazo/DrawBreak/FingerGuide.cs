namespace DrawBreak;

/// <summary>On the first two levels a finger shows the stroke, then the Race button, then where to hold.</summary>
[ClassOrder(-5)]
public class FingerGuide : Component
{
    /// <summary>The player's axle points by the names of their parents: 1 once a stroke has linked to them.</summary>
    public static readonly Dictionary<string, int> lineP = new();

    const float StrokeTime = 2, PointTime = 0.5f, LastPointTime = 2, LeaveAfter = 2;

    /// <summary>How one draws, and how one drives.</summary>
    public Label text, text1;

    [NotStored] public bool guiding;

    /// <summary>1 shows the stroke, 2 the Race button, 3 where to hold.</summary>
    [NotStored] public int step = 1;

    Rectangle finger, leftPoint, rightPoint, carP;
    GameObject lineGuid;
    Tween tween;

    static int level => DrawBreakEnter.Instance.levelNum;

    public override void Awake()
    {
        finger = (Rectangle)transform.Find("ICON Finger");
        leftPoint = (Rectangle)transform.Find("Left Point");
        rightPoint = (Rectangle)transform.Find("Right Point");
        carP = (Rectangle)transform.Find("carP");
        lineGuid = transform.Find("lineGuid").gameObject;
        (text.text, text1.text) = (DrawBreakEnter.Instance.drawHint, DrawBreakEnter.Instance.raceHint);
        if (level > 2) return;
        lineGuid.SetActive(true);
        rightPoint.anchoredPosition = level == 1 ? new Vector2(280, 350) : new Vector2(220, 380);
        if (level == 2) leftPoint.anchoredPosition = new Vector2(-220, 380);
    }

    /// <summary>Before the race begins, which calls it on the second level too.</summary>
    public override void Start()
    {
        gameObject.SetActive(level == 1);
        text1.gameObject.SetActive(false);
    }

    public void Step_1()
    {
        if (step != 1) return;
        guiding = true;
        gameObject.SetActive(true);
        text1.gameObject.SetActive(false);
        tween?.Stop();
        finger.position = leftPoint.position;
        tween = finger.TweenPath([carP.position, rightPoint.position], StrokeTime, smooth: false).Ease(Ease.Linear).OnEnd(Step_1);
    }

    public override void Update()
    {
        if (!UIGame.instance.areaDrawLine.GetComponent<DrawLine>().DRAW_LOCK && guiding && step == 1 && Input.GetMouseButtonUp(0) && !lineP.ContainsValue(0)) Step_2();
        if (step == 3 && Input.GetMouseButtonDown(0) && !HasCall(nameof(FinishGuiding))) CallLater(nameof(FinishGuiding), LeaveAfter);
    }

    public void Step_2()
    {
        if (DrawLine.Btn != null) DrawLine.Btn.SetActive(true);
        step = 2;
        Point(1.5f, PointTime, Step_2);
    }

    public void Step_3()
    {
        if (step is not (2 or 3)) return;
        step = 3;
        text.gameObject.SetActive(false);
        text1.gameObject.SetActive(true);
        lineGuid.SetActive(false);
        Vector3 place = text.transform.position;
        text.transform.position = new Vector3(place.x, DrawLine.Btn.transform.position.y + 150, place.z);
        Point(1.4f, LastPointTime, Step_3);
    }

    /// <summary>The finger shrinks onto the Race button, again and again.</summary>
    void Point(float size, float seconds, Action again)
    {
        tween?.Stop();
        finger.position = DrawLine.Btn.transform.position;
        finger.localScale = Vector3.one * size;
        tween = finger.TweenScale(1, seconds).OnEnd(again);
    }

    public void FinishGuiding()
    {
        guiding = false;
        gameObject.SetActive(false);
    }

    /// <summary>Forgets the axle points.</summary>
    public void Destroy() => lineP.Clear();
}
