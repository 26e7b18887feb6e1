namespace AttackHole;

/// <summary>The stick: appears under the finger, wherever that touches, and steers the hole.</summary>
public class Rocker : Component
{
    /// <summary>The game has ended.</summary>
    public static bool bfinish;

    public Camera UI_camera;

    /// <summary>Where the finger is on the stick's plane.</summary>
    [NotStored] public Vector3 vecPos;
    [NotStored] public Rectangle rect;
    [NotStored] public Material holematerial;

    /// <summary>How far the picture in the hole has run.</summary>
    [NotStored] public Vector2 vecoffset;

    /// <summary>The stick's middle.</summary>
    [NotStored] public Vector3 StartPos;

    /// <summary>A finger is followed.</summary>
    [NotStored] public bool OnClick;

    /// <summary>The first touch was seen.</summary>
    [NotStored] public bool bOnMove;

    /// <summary>The knob.</summary>
    [NotStored] public Transform rocker;
    public Transform transHole;
    [NotStored] public Image RBimage, RCimage;
    [NotStored] public Transform leftDown, rightUp;

    /// <summary>The hole has moved.</summary>
    bool hasSteered;

    /// <summary>How far the knob reaches.</summary>
    [NotStored] public float fradius = 10;

    /// <summary>The share of the reach in which the hole rests, and how far the stick runs after a finger in each frame.</summary>
    const float DeadShare = 1 / 20f, Drag = 0.3f;

    /// <summary>Of the hole and of the picture in it, in each frame.</summary>
    const float Speed = 1.2f, Step = 0.0024f, PictureStep = 0.012f;

    static GameManager game => GameManager.Getinstance;

    public override void Start()
    {
        bfinish = false;
        (rect, rocker) = ((Rectangle)transform, transform.GetChild(0));
        (RBimage, RCimage) = (GetComponent<Image>(), rocker.GetComponent<Image>());
        StartPos = Vector3.zero;
        (leftDown, rightUp) = (game.canvasmanager.Leftdown, game.canvasmanager.Rightup);
        (Vector3 low, Vector3 high) = (leftDown.position, rightUp.position);
        fradius = (MathF.Abs(low.x) + MathF.Abs(high.x)) / (MathF.Abs(low.y) + MathF.Abs(high.y)) * 20;
        Input.multiTouchEnabled = false;
        OnClick = bOnMove = false;
        game.blackHole.ChangeMaterial();
        holematerial = game.blackHole.shown;
        vecoffset = holematerial.GetTextureOffset("_MainTex");
        Show(false);
    }

    void Show(bool on) => RBimage.enabled = RCimage.enabled = on;

    public override void Update()
    {
        if (game.canvasmanager.GuideActive()) return;
        if (game.countDown.fcountime <= 0)
        {
            rocker.position = transform.position;
            return;
        }
        bool isPressed = Input.GetMouseButtonDown(0) && !(EventSystem.current != null && EventSystem.current.IsPointerOver());
        bOnMove |= isPressed;
        if (!bOnMove) return;
        if (rect.ScreenToWorld(Input.mousePosition, UI_camera, out Vector3 pointed)) vecPos = pointed;
        if (isPressed)
        {
            if (bfinish) return;
            Log.Info("鼠标按下,生成摇杆");
            StartPos = transform.position = rocker.position = vecPos;
            OnClick = true;
            Show(true);
            game.playerMove.PlayerStartMove();
        }
        if (Input.GetMouseButton(0) && OnClick)
        {
            float away = Vector3.Distance(StartPos, vecPos);
            Vector3 knob = away <= fradius ? vecPos : StartPos + (vecPos - StartPos) * (fradius / away);
            rocker.position = new Vector3(knob.x, knob.y, away <= fradius ? vecPos.z : rocker.position.z);
            HoleSpeed(vecPos);
        }
        if (!Input.GetMouseButtonUp(0)) return;
        OnClick = false;
        Show(false);
        rocker.position = StartPos;
        if (!hasSteered) game.canvasmanager.ShowGuide();
    }

    /// <summary>A step on each axis on which the finger is off the middle; the stick runs after one that is beyond its reach.</summary>
    public void HoleSpeed(Vector3 V3Pos)
    {
        float off = V3Pos.x - StartPos.x;
        if (MathF.Abs(off) > fradius * DeadShare) HoleMoveCW(V3Pos, Speed);
        if (MathF.Abs(off) > fradius) Follow(new Vector3(MathF.Sign(off) * Drag, 0, 0));
        off = V3Pos.y - StartPos.y;
        if (MathF.Abs(off) > fradius * DeadShare) HoleMoveLW(V3Pos, Speed);
        if (MathF.Abs(off) > fradius) Follow(new Vector3(0, MathF.Sign(off) * Drag, 0));
    }

    void Follow(Vector3 way) => StartPos = transform.position += way;

    /// <summary>To the right or left.</summary>
    public void HoleMoveCW(Vector3 vector3, float fspeed) => Move(Vector3.right, Vector2.right, MathF.Sign(vector3.x - StartPos.x) * fspeed);

    /// <summary>Away or back.</summary>
    public void HoleMoveLW(Vector3 vector3, float fspeed) => Move(Vector3.forward, Vector2.up, MathF.Sign(vector3.y - StartPos.y) * fspeed);

    void Move(Vector3 way, Vector2 pictureWay, float speed)
    {
        hasSteered = true;
        speed *= game.playerMove.fmultspeed;
        Vector3 next = transHole.localPosition + way * (speed * Step);
        // Beyond the edge of the ground its mesh would turn inside out.
        if (next.magnitude < game.ring.radius - 1 && (game.heaps == null || game.heaps.IsInside(next)))
        {
            transHole.localPosition = next;
            vecoffset += pictureWay * (speed * PictureStep);
            holematerial.SetTextureOffset("_MainTex", vecoffset);
        }
        game.blackHole.CreateMesh();
    }
}
