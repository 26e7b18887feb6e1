using System.Collections;
using vusk.MiniGameBase;

namespace MischievousDog;

/// <summary>Sits in the band, is pulled back and let go, and flies on its own.</summary>
public partial class Bird : Component
{
    /// <summary>While it waits it can be touched within this radius.</summary>
    const float WaitingSize = 1;

    /// <summary>For so many steps of the physics the band throws it: a tenth of a second. In frames they would be now one more, now one less, and no throw like the last.</summary>
    const int ThrowSteps = 5;

    const float Spin = 100, HardHit = 1;

    /// <summary>A finger that is gone sooner, in seconds, and moved less, as a part of the picture's height, only tapped.</summary>
    const float TapSeconds = 0.25f, TapWay = 0.02f;

    /// <summary>Let go nearer to the pouch it is not thrown.</summary>
    const float Slack = 0.5f;

    /// <summary>The player holds it.</summary>
    public bool IsClick;

    /// <summary>The player may take it.</summary>
    public bool CanMove;

    /// <summary>How far the band stretches.</summary>
    public float MaxDist = 1.5f;
    public SpringJoint2D sp;
    public SpriteRenderer sr;
    public Body2D rg;

    /// <summary>Launched, up to its end.</summary>
    public bool isFly;

    /// <summary>Launched, and nothing touched yet.</summary>
    public bool flying;
    public bool isSkill;

    /// <summary>This pull has creaked already.</summary>
    public bool isDrag;
    public Stick stick;
    public CircleCollider2D coll;

    /// <summary>The collider's own radius.</summary>
    public float collSize;
    public SoundClip dragAudio, FlyAudio, blockBottomHitAudio;
    public GameObject dieObj;

    /// <summary>A hard hit was told less than a second ago.</summary>
    public bool isCollision;
    public bool isGetNextBird;
    bool isGone;
    Vector2 pressed;
    float pressedAt;

    protected MischievousDogBehaviour level { get; private set; }

    public override void Awake()
    {
        level = MischievousDogBehaviour.Instance;
        stick = level.stick;
        sp = GetComponent<SpringJoint2D>();
        rg = GetComponent<Body2D>();
        coll = GetComponent<CircleCollider2D>();
        sr = GetComponent<SpriteRenderer>();
        if (sr == null) sr = GetComponentInChildren<SpriteRenderer>();
        collSize = coll.radius;
        coll.radius = WaitingSize;
        Sit();
        rg.freeze = Freeze.RotationZ;
        sp.connectedAnchor = stick.connectPos.position;
    }

    void Sit()
    {
        transform.position = stick.connectPos.position + Vector3.left * 0.35f;
        rg.velocity = Vector2.zero;
        rg.kind = BodyKind.Dynamic;
    }

    public override void OnEnable()
    {
        level.pause += OnPause;
        level.cancelCamFollow += OnCancelCamFollow;
    }

    public override void OnDisable()
    {
        level.pause -= OnPause;
        level.cancelCamFollow -= OnCancelCamFollow;
    }

    public override void OnMouseDown()
    {
        if (tag != TagConfig.bulletTag || !CanMove) return;
        IsClick = true;
        (pressed, pressedAt) = (Input.mousePosition, Clock.time);
        rg.kind = BodyKind.Kinematic;
        level.HideGuideAnimation();
        level.ShowGuildFinger();
        MainPanel.Instance.dragTip.gameObject.SetActive(false);
        level.StopCamera();
        level.m_camera.TweenSize(level.camSize + 2.5f, 0.5f);
        level.MoveCamera(0, 0.5f);
    }

    public override void OnMouseDrag()
    {
        if (!IsClick) return;
        if (transform.position.x > stick.startPos.position.x + 1) level.ShowBanLeftShoot();
        else level.HideBanLeftShoot();
        if (isDrag) return;
        isDrag = true;
        AudioManager.Instance.PlaySeSound(dragAudio, 1);
    }

    public override void OnMouseUp()
    {
        if (tag != TagConfig.bulletTag || !CanMove || !IsClick) return;
        IsClick = isDrag = false;
        level.HideGuildFinger();
        level.HideBanLeftShoot();
        level.StopCamera();
        if (Input.canceled || IsSlack())
        {
            Sit();
            level.m_camera.TweenSize(level.camSize, 0.5f);
            level.TeachPull();
            return;
        }
        CanMove = false;
        rg.kind = BodyKind.Dynamic;
        coll.radius = collSize;
        StartTask(Throw());
        level.SetLastTrail(transform.position);
        MiniVibration.PlayConstant(0.1f, 0.3f, 0.3f);
        level.m_camera.TweenSize(level.camSize + 1, 0.5f);
    }

    bool IsSlack() =>
        Clock.time - pressedAt < TapSeconds && (Input.mousePosition - pressed).magnitude < TapWay * Screen.height || Vector2.Distance(transform.position, stick.connectPos.position) < Slack;

    IEnumerator Throw()
    {
        for (int i = 0; i < ThrowSteps; i++) yield return Wait.PhysicsStep;
        Fly();
    }

    public void Fly()
    {
        AudioManager.Instance.PlaySeSound(FlyAudio, 1);
        isFly = flying = true;
        sp.enabled = false;
        rg.freeze = Freeze.None;
        rg.AddTorque(Spin);
        level.BirdFly();
        stick.ResetLine();
    }

    public override void Update()
    {
        if (IsClick) FollowPointer();
        if (!isFly) stick.Line(transform.position);
        else if (isCamFollow) LeadCamera();
        if (isFly && !isSkill && Input.GetMouseButtonDown(0) && !(EventSystem.current != null && EventSystem.current.IsPointerOver(0))) ShowSkill();
    }

    void FollowPointer()
    {
        Camera view = level.m_camera;
        Vector2 pointer = Input.mousePosition;
        Vector3 at = view.ScreenToWorldPoint(new Vector3(pointer.x, pointer.y, -view.transform.position.z)), pouch = stick.connectPos.position;
        Vector3 pull = at - pouch;
        transform.position = pull.magnitude > MaxDist ? pouch + pull.normalized * MaxDist : at;
    }

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (flying)
        {
            flying = false;
            Landed();
            StartTask(level.GetLevelNum() == MischievousDogBehaviour.BombLevel ? TeachTap() : End());
        }
        if (isCollision || collision.relativeVelocity.magnitude <= HardHit) return;
        isCollision = true;
        CallLater(nameof(CancelCollision), 1);
        MiniVibration.PlayConstant(0.2f, 0.3f, 0.3f);
        if (collision.collider.tag == TagConfig.blockBottom) AudioManager.Instance.PlaySeSound(blockBottomHitAudio, 1);
    }

    /// <summary>It touches something for the first time.</summary>
    protected virtual void Landed() { }

    public void CancelCollision() => isCollision = false;

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.tag != TagConfig.dieTag && other.tag != TagConfig.neeldleTag) return;
        GetNextBird();
        Die();
    }

    IEnumerator End()
    {
        yield return Wait.Seconds(3);
        GetNextBird();
        for (float waited = 0; rg.velocity.magnitude > 0.5f && waited <= 10; waited += 0.5f) yield return Wait.Seconds(0.5f);
        yield return Wait.Seconds(0.5f);
        Die();
    }

    /// <summary>On the level that teaches the bomb it lies there until it is tapped.</summary>
    IEnumerator TeachTap()
    {
        while (rg.velocity.magnitude > 0.1f) yield return Wait.Seconds(0.5f);
        level.ShowGuildClickAnimation();
    }

    /// <summary>Only the first call counts.</summary>
    public void GetNextBird()
    {
        if (isGetNextBird) return;
        isGetNextBird = true;
        level.m_camera.TweenSize(level.camSize, 0.5f);
        level.NextBird();
    }

    public void Die()
    {
        if (Leave(dieObj, transform.parent)) level.CheckFinish(false);
    }

    /// <summary>Ends it, and puts something in its place.</summary>
    /// <returns>False if it has ended before: it may fall into two die zones in one step.</returns>
    protected bool Leave(GameObject behind, Transform parent)
    {
        if (isGone) return false;
        isGone = true;
        if (behind != null) Copy(behind, transform.position, Rotation.identity, parent);
        Destroy(gameObject);
        return true;
    }

    public virtual void ShowSkill()
    {
        Log.Info("ShowSkill");
        if (level.isUsingClickTip) level.HideGuildClickAnimation();
        isSkill = true;
    }

    public void OnPause()
    {
        IsClick = CanMove = isCamFollow = false;
        // No bomb goes off, and no bird comes any more.
        isSkill = isGetNextBird = true;
        CancelCalls();
        StopTasks();
        // Behind the feast the world goes on.
        if (isFly && level.dogs.Count == 0) return;
        rg.Halt();
        coll.enabled = false;
    }
}
