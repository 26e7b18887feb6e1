namespace DrawLinesToEscape;

/// <summary>A finger that shows the stroke of a level, again and again, until the player draws. (The name is fixed.)</summary>
public class guid : Component
{
    const float PointSeconds = 0.02f;

    public float width = 0.1f;

    /// <summary>The stroke, as the finger's parent sees it: none, or at least two points.</summary>
    public List<Vector3> posList = new();

    /// <summary>The point that it aims at.</summary>
    [NotStored] public int moveTag;

    /// <summary>Seconds of one pass.</summary>
    public float speed = 1;
    [NotStored] public float drawTime;

    /// <summary>The line grows.</summary>
    public static bool isDraw;
    [NotStored] public Vector3[] pos = [];
    [NotStored] public bool isAddDraw;
    public Material brush;
    [NotStored] public LineRenderer currentLR;
    public static Tween nowTween;

    /// <summary>The player has begun to draw.</summary>
    public static bool beginPlay;

    public override void Awake()
    {
        (beginPlay, isDraw) = (false, false);
        pos = posList.ToArray();
    }

    public override void Start()
    {
        if (pos.Length > 0) FirstMove();
        else isAddDraw = true;
    }

    public void FirstMove()
    {
        transform.localPosition = pos[0];
        gameObject.SetActive(true);
        moveTag = 1;
        nowTween = transform.TweenPath(pos[1..], speed, smooth: false, reached: passed => moveTag = Math.Min(passed + 2, pos.Length - 1), local: true).Ease(Ease.Linear).OnEnd(FirstMove);

        currentLR = GetComponent<LineRenderer>();
        if (currentLR == null) currentLR = gameObject.AddComponent<LineRenderer>();
        (currentLR.enabled, currentLR.inWorld, currentLR.sharedMaterial) = (false, true, brush);
        (currentLR.startWidth, currentLR.endWidth, currentLR.widthMultiplier) = (1, 1, width);
        tag = "tag11";
        currentLR.points.Clear();
        currentLR.points.Add(transform.position);
        isDraw = true;
    }

    public override void Update()
    {
        if (!isDraw) return;
        currentLR.enabled = true;
        drawTime += Clock.deltaTime;
        if (drawTime < PointSeconds) return;
        drawTime = 0;
        currentLR.points.Add(transform.position);
    }

    /// <summary>While something covers the level.</summary>
    public static void Pause(bool on)
    {
        if (VirtoryCheck.guidTran == null || beginPlay) return;
        VirtoryCheck.guidTran.gameObject.SetActive(!on);
        if (on) nowTween?.Pause();
        else nowTween?.Resume();
    }

    public static void End()
    {
        if (VirtoryCheck.guidTran == null) return;
        VirtoryCheck.guidTran.gameObject.SetActive(false);
        Tweens.Stop(VirtoryCheck.guidTran);
        beginPlay = true;
    }
}
