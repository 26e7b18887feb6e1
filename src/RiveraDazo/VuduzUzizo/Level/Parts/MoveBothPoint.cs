namespace vuskVuduzUzizo.Scripts;

/// <summary>Swings to and fro until a tap anywhere lets it fall, or sends it to its child "Target".</summary>
public class MoveBothPoint : Component
{
    [NotStored] public ComponentMgr CM;

    /// <summary>In the world. The second one lies neither further left nor higher; two alike let it rest.</summary>
    public Vector3[] Poses = new Vector3[2];

    /// <summary>It has hit something solid.</summary>
    public Action CollisionCallBack;

    /// <summary>Metres a second, like <see cref="ToLeftSpeed"/>.</summary>
    public float Speed = 1;

    /// <summary>How strongly it falls; below 0 it rises.</summary>
    public float DownScale = 2.5f;

    /// <summary>Of the way to its point.</summary>
    public float ToLeftSpeed = 1;
    public bool IsListenClick, toLeft;
    public Body2D rb2;

    MoveOnPanthPhyComp swing;
    MoveToTarget glide;
    bool isOver;

    public override void Start()
    {
        CM = gameObject.AddComponent<ComponentMgr>();
        CM.AddData(new MoveableData(1) { Speed = Speed });
        swing = new MoveOnPanthPhyComp(CM, rb2) { Path = [.. Poses] };
        CM.AddComponent(swing);
        glide = gameObject.AddComponent<MoveToTarget>();
        glide.Target = transform.Find("Target");
        glide.StopMove();
    }

    public override void Update()
    {
        if (Input.GetMouseButtonDown(0)) LetGo(DownScale);
    }

    // A press on it is a tap as well, which comes later in the frame and decides how strongly it falls.
    public override void OnMouseDown() => LetGo(2);

    void LetGo(float gravity)
    {
        if (!IsListenClick || isOver || swing is null || EventSystem.current.Exists(out EventSystem ui) && ui.IsPointerOver()) return;
        swing.Enable = false;
        if (!toLeft)
        {
            rb2.gravityScale = gravity;
            return;
        }
        glide.Speed = ToLeftSpeed;
        // It stays in the level, and so goes with it.
        glide.Target.SetParent(transform.parent);
        glide.StartMove();
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (rb2 == null || swing is null) return;
        isOver = true;
        rb2.Sleep();
        swing.Enable = false;
        CollisionCallBack?.Invoke();
        glide.StopMove();
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (isOver) return;
        isOver = true;
        gameObject.SetActive(false);
        GameMgr.I.PlayErrorX(false, Vector3.zero, 1, true, () =>
        {
            // Whoever left the level meanwhile does not want it back.
            if (this != null) LevelMgr.Instance.AsyncOpen(GameDataMgr.Instance.LevelIndex);
        });
    }

    /// <summary>It is where it belongs, and now goes on to its last place through all that lies between.</summary>
    public void Finish(Transform place, Action arrived)
    {
        rb2.simulated = false;
        // As quickly as it came: at the mover's own speed the player would wait for an end that is decided.
        var last = gameObject.AddComponent<MoveToTarget>();
        (last.Target, last.Speed, last.CallBack) = (place, ToLeftSpeed, arrived);
        last.StartMove();
    }
}
