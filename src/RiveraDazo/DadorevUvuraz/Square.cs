namespace DadorevUvurazEnter;

/// <summary>A cell of the field, or one of the three places from which bubbles come to be shot.</summary>
public class Square : Component
{
    const string Catapult = "boxCatapult", Second = "boxSecond", First = "boxFirst";

    /// <summary>A bubble is on its way from one place to the next.</summary>
    public static bool waitForAnim;

    Ball busy;

    /// <summary>How far its row is shifted.</summary>
    public float offset;

    /// <summary>Of the catapult: where the next bubbles wait.</summary>
    public GameObject boxFirst, boxSecond;
    public int row, col;

    /// <summary>Shown on the catapult while the long aim is on.</summary>
    public GameObject aim_boost_effect;
    public BoxCollider2D boxCollider;
    public string thisName;

    /// <summary>Of the third place: its wheel is shown.</summary>
    public bool enabledWheel;
    public GameObject wheel;

    static mainscript main => mainscript.Instance;
    static GameState status => GameEvent.Instance.GameStatus;

    public override void Awake()
    {
        thisName = name;
        boxCollider = GetComponent<BoxCollider2D>();
    }

    public Ball Busy
    {
        get => busy;
        set
        {
            busy = value;
            if (thisName == Catapult) main.lauchingBall = value;
            if (value == null || value.NotSorting) return;
            value.SortDecorations();
            value.square = this;
            value.SetUpCollider();
            if (value.tag == "centerball") value.picture.sortingOrder = 100;
        }
    }

    public void destroy()
    {
        tag = "Mesh";
        if (busy != null) Destroy(busy.gameObject);
        busy = null;
    }

    public void EnableMeshesAround() => creatorBall.Instance.EnableGridCollidersAroundSquare(this);

    public override void OnTriggerStay2D(Collider2D other)
    {
        // One that only flies through does not rest here.
        if (busy == null && other.name.Contains("ball") && other.GetComponent<Ball>().Exists(out Ball ball) && !ball.enabled && !ball.falling) Busy = ball;
    }

    public void setColorTag(GameObject obj)
    {
        if (obj.name.Contains("Orange") || obj.name.Contains("Red") || obj.name.Contains("Yellow")) obj.tag = "Fixed";
    }

    public override void Update()
    {
        switch (thisName)
        {
            case Catapult: SupplyCatapult(); break;
            case Second: SupplySecond(); break;
            case First: SupplyFirst(); break;
        }
    }

    void SupplyCatapult()
    {
        if (busy != null && busy.launched) Busy = null;
        Square second = main.boxSecond;
        if (busy != null || waitForAnim || second.busy == null || status != GameState.Playing) return;
        if (aim_boost_effect != null) aim_boost_effect.SetActive(false);
        Pull(second, order: 12);
        main.SetColorsForNewBall();
    }

    void SupplySecond()
    {
        Forget(0.9f);
        if (busy != null || waitForAnim) return;
        Square first = main.boxFirst;
        if (BoostVariables.Instance.ExtraSwitchBallsBoost && first.busy != null) Pull(first, order: 11);
        else if (status == GameState.Playing && LevelData.LimitAmount > 1 || status is GameState.WinProccess or GameState.PrePlayBanner && LevelData.LimitAmount > 0) Supply();
    }

    void SupplyFirst()
    {
        Forget(2);
        enabledWheel = BoostVariables.Instance.ExtraSwitchBallsBoost;
        wheel.SetActive(enabledWheel);
        if (enabledWheel && busy == null && !waitForAnim && status == GameState.Playing && LevelData.LimitAmount > 2) Supply();
    }

    void Forget(float distance)
    {
        if (busy != null && Vector2.Distance(busy.transform.position, transform.position) > distance && !waitForAnim) busy = null;
    }

    void Supply() => Busy = creatorBall.Instance.createFirstBall(transform.position);

    /// <summary>The bubble of the place behind comes here.</summary>
    void Pull(Square from, int order)
    {
        waitForAnim = true;
        Ball ball = from.busy;
        from.busy = null;
        ball.GetComponent<bouncer>().bounceToCatapult(transform.position);
        ball.picture.sortingOrder = order;
        Busy = ball;
    }

    /// <summary>The bubble in the catapult shows that its aim reaches further.</summary>
    public void CheckAimBoost()
    {
        if (aim_boost_effect != null) aim_boost_effect.SetActive(thisName == Catapult && busy != null && BoostVariables.Instance.AimBoost);
    }
}
