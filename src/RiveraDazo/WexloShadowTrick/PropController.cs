using vusk.MiniGameBase;

namespace WexloShadowTrick;

/// <summary>Turns the thing and its copy, which throws the shadow, under one finger, and knows when the shadow is right.</summary>
public partial class PropController : Component
{
    const float LampSeconds = 0.6f, FlipSeconds = 1;

    /// <summary>Local place of the copy, where the level says nothing.</summary>
    const float UsualZ = -6.04f;

    /// <summary>Degrees a pixel; those at the left edge on a screen that is so high.</summary>
    const float Pace = 0.2f, EdgePace = 0.6f, EdgeHeight = 1334;

    /// <summary>Degrees by which both angles may still be off.</summary>
    const float Near = 5;

    public Transform whiteNode, blackNode;

    /// <summary>The answer. (The name is fixed.)</summary>
    public Vector3 rightRotationEuerAngel;

    /// <summary>0: the usual place.</summary>
    public float blackZ;

    /// <summary>Of the finger in the last frame. (The name is fixed.)</summary>
    [NotStored] public Vector3 lastpostion;

    /// <summary>It turns round by itself.</summary>
    [NotStored] public bool isFlip;
    [NotStored] public bool isPress;

    /// <summary>Solved.</summary>
    [NotStored] public bool isEnd;

    /// <summary>The lamp is still off.</summary>
    [NotStored] public bool isStart = true;

    /// <summary>A guide is shown until the next touch.</summary>
    [NotStored] public bool isNeedTip;
    [NotStored] public Label angleText;

    /// <summary>Nothing turns before the flip button was used.</summary>
    [NotStored] public bool isGuide;

    /// <summary>The finger turns it in two axes, and not around the line of sight.</summary>
    [NotStored] public bool isNormal = true;
    [NotStored] public List<List<List<Buff>>> backtrack = new();

    static LevelEnter room => WexloShadowTrickEnter.Instance.levelEnter;

    public override void Start()
    {
        rightRotationEuerAngel = Vector3.zero;
        UIManager.Instance.OnFlipEvent.AddListener(flipImg);
        room.SetLightActive(false);
        blackNode.gameObject.SetActive(false);
        foreach (MeshRenderer part in blackNode.GetComponentsInChildren<MeshRenderer>(true)) part.shadowCasting = ShadowCasting.ShadowsOnly;
        foreach (MeshRenderer part in whiteNode.GetComponentsInChildren<MeshRenderer>(true)) (part.shadowCasting, part.receivesShadows) = (ShadowCasting.On, true);
        angleText = room.angleText;
        this.NewDelay(LampSeconds, LampOn);

        blackNode.position = room.blackNode.position;
        Vector3 place = blackNode.localPosition;
        blackNode.localPosition = new Vector3(place.x, place.y, blackZ == 0 ? UsualZ : blackZ);
        blackNode.localScale = room.blackNode.localScale;
    }

    void LampOn()
    {
        isStart = false;
        room.SetLightActive(true);
        blackNode.gameObject.SetActive(true);
        AudioManager.Instance.PlayFX("dakaideng");
        switch (WexloShadowTrickEnter.Instance.levelId)
        {
            case 1: ShouGuide(); break;
            case 2: ShowFlipGuide(); break;
            case 3: ShowEdgeGuide(); break;
        }
    }

    public override void Update()
    {
        if (isGuide) return;
        ShowAngle();
        if (isStart || isEnd || isFlip || Input.touchCount == 0) return;
        Touch finger = Input.GetTouch(0);
        if (finger.phase == TouchPhase.Began && !GandryToolKit.Instance.IsOnUI()) Press(finger.position);
        if (isPress) Follow(finger.position);
        if (finger.phase is TouchPhase.Ended or TouchPhase.Canceled) isPress = false;
    }

    void ShowAngle()
    {
        Vector3 now = blackNode.localEulerAngles, right = rightRotationEuerAngel;
        float left = Rotation.Angle(Rotation.Euler(now.x, -now.y, right.z), Rotation.Euler(right));
        // It says 0 for the answer alone.
        angleText.text = (isEnd ? 0 : Math.Max(1, (int)left)) + "°";
    }

    void Press(Vector2 at)
    {
        lastpostion = at;
        isPress = true;
        HideGuides();
        isNormal = at.x >= Screen.width / 4f;
    }

    void Follow(Vector2 at)
    {
        Vector2 way = at - (Vector2)lastpostion;
        lastpostion = at;
        if (isNormal)
        {
            RotateNode(way * Pace);
            Check();
        }
        else RotateNode2(new Vector3(0, 0, way.y * EdgePace * EdgeHeight / Screen.height));
    }

    public void RotateNode(Vector3 d)
    {
        foreach (Transform node in (ReadOnlySpan<Transform>)[whiteNode, blackNode])
        {
            node.RotateAround(node.position, Vector3.right, d.y);
            node.RotateAround(node.position, Vector3.up, -d.x);
        }
    }

    public void RotateNode2(Vector3 d)
    {
        whiteNode.RotateAround(whiteNode.position, Vector3.forward, d.z);
        blackNode.RotateAround(blackNode.position, Vector3.forward, d.z);
    }

    public float ChangeNum(float num) => num < 0 ? num + 360 : num >= 360 ? num - 360 : num;

    /// <summary>Kept: an angle just below 0 counts as nearly 360, so the answer is met from above only.</summary>
    bool IsNear(float angle, float right) => Math.Abs(ChangeNum(angle) - ChangeNum(right)) < Near;

    void Check()
    {
        Vector3 now = blackNode.localEulerAngles, right = rightRotationEuerAngel;
        if (!IsNear(now.x, right.x) || !IsNear(now.y, right.y)) return;
        isEnd = true;
        WexloShadowTrickEnter.Instance.Celebrate();
        Tweens.Stop(whiteNode);
        Tweens.Stop(blackNode);
        UIManager.Instance.EndGame();
        MiniVibration.PlayPreset(MiniVibration.PresetType.Success);

        // First it faces the wall, then it comes upright.
        float tilt = Folded(now.z);
        TurnBoth(node => new Vector3(right.x, right.y, node.localEulerAngles.z), 0.5f, () => TurnBoth(_ => right, Math.Max(0.1f, tilt * 0.01f), Celebrate));
    }

    /// <summary>The same tilt as 0 to 180 degrees.</summary>
    static float Folded(float angle) => (angle = Math.Abs(angle % 360)) > 180 ? 360 - angle : angle;

    void TurnBoth(Func<Transform, Vector3> to, float seconds, Action then)
    {
        whiteNode.TweenRotation(to(whiteNode), seconds);
        blackNode.TweenRotation(to(blackNode), seconds).OnEnd(then);
    }

    void Celebrate()
    {
        room.winpar.SetActive(true);
        AudioManager.Instance.PlayFX("Win");
        this.NewDelay(1, WexloShadowTrickEnter.Instance.Success);
    }

    /// <summary>The flip button.</summary>
    public void flipImg()
    {
        if (isFlip || isEnd) return;
        if (isGuide) HideFlipGuide();
        AudioManager.Instance.PlayFX("zhuan");
        MiniVibration.PlayPreset(MiniVibration.PresetType.Warning);
        isFlip = true;
        var half = new Vector3(0, 180, 0);
        whiteNode.TweenLocalRotation(half, FlipSeconds, Turning.Added);
        blackNode.TweenLocalRotation(half, FlipSeconds, Turning.Added).OnEnd(Flipped);
    }

    void Flipped()
    {
        isFlip = false;
        if (!isGuide) return;
        // Its lamp may have come on only during the flip.
        HideFlipGuide();
        ShouGuide();
        isGuide = false;
    }

    public void a() => backtrack.Add(new());
}
