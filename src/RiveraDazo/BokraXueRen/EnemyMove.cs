namespace BokraXueRen;

/// <summary>An enemy walks, turns at walls and edges, and leaps to other ledges when an event says so.</summary>
public class EnemyMove : Component
{
    static readonly Collider2D[] s_ColliderCache = new Collider2D[16];

    /// <summary>A leap ends a little before the landing place.</summary>
    const float Nearly = 0.01f;

    /// <summary>From a wall's middle to its top.</summary>
    const float HalfWall = 0.32f;

    /// <summary>Nothing found yet: more than any leap's squared length.</summary>
    const float Searching = 100;

    public float speed, gravity = 10;

    /// <summary>The picture looks to the left.</summary>
    public bool spriteFaceLeft;

    /// <summary>Where the picture looks when it is not mirrored.</summary>
    public int m_face = 1;

    /// <summary>The greatest squared length of a leap.</summary>
    public float m_maxDis = 6;

    Vector2 m_SpriteForward = Vector2.right;
    Vector3 m_MoveVector, m_startPos, m_endPos, m_curFace = Vector3.one;
    Bounds m_LocalBounds;
    CharacterMover m_CharacterController2D;
    Collider2D m_Collider;
    Body2D m_Rigid;
    Transform m_tran, m_childTran;

    /// <summary>The squared length of the leap.</summary>
    float m_dis;

    /// <summary>0 walks; 1 leaps and walks on, 2 leaps and walks back.</summary>
    int m_moveType;
    bool isStarted;

    public Vector3 moveVector => m_MoveVector;
    public bool isLeaping => m_moveType > 0;

    public override void Awake()
    {
        m_tran = transform;
        m_CharacterController2D = GetComponent<CharacterMover>();
        m_Collider = GetComponent<Collider2D>();
        m_Rigid = GetComponent<Body2D>();
    }

    public override void Start()
    {
        m_LocalBounds = new Bounds(Vector3.zero, Vector3.zero);
        int count = 0;
        foreach (Collider2D one in GetComponentsInChildren<Collider2D>())
            if (count < s_ColliderCache.Length) s_ColliderCache[count++] = one;
        for (int i = 0; i < count; i++)
        {
            Bounds around = s_ColliderCache[i].bounds;
            m_LocalBounds.Encapsulate(m_tran.InverseTransformPoint(around.min));
            m_LocalBounds.Encapsulate(m_tran.InverseTransformPoint(around.max));
        }
        m_childTran = m_tran.GetChild(0);
        isStarted = true;
        SetOut();
    }

    /// <summary>Begins anew where it was placed, whatever it did before the pool had it.</summary>
    public void Begin(float speed)
    {
        this.speed = speed;
        Land();
        if (isStarted) SetOut();
    }

    void SetOut()
    {
        m_SpriteForward = spriteFaceLeft ? Vector2.left : Vector2.right;
        m_MoveVector = Vector3.zero;
        SetHorizontalSpeed(speed);
        UpdateFacing();
        Tweens.Stop(this);
        Tweens.Later(0.1f, UpdateFacing).TiedTo(this);
    }

    public void SetHorizontalSpeed(float s) => m_MoveVector.x = m_SpriteForward.x * s;

    public void UpdateFacing() => SetFacingData(m_MoveVector.x < 0 ? -1 : 1);

    public void SetFacingData(int facing)
    {
        if (facing is 1 or -1)
        {
            m_SpriteForward = new Vector2(spriteFaceLeft ? -facing : facing, 0);
            m_curFace.x = m_face == facing ? 1 : -1;
        }
        m_childTran.localScale = m_curFace;
    }

    /// <returns>0 free, 1 something in the way, 2 an edge.</returns>
    public int CheckForObstacle(float distance)
    {
        int ground = m_CharacterController2D.groundedLayerMask;
        Bounds around = m_Collider.bounds;
        if (Physics2D.Sweep(Probe2D.Circle(around.center, around.size.y / 2 - 0.2f), m_SpriteForward, distance, ground, triggers: false)) return 1;
        Vector2 ahead = (Vector2)(m_tran.position + m_LocalBounds.center) + m_SpriteForward * (m_LocalBounds.size.x / 2);
        return Physics2D.Sweep(Probe2D.Circle(ahead, 0.1f), Vector2.down, m_LocalBounds.size.y / 2 + 0.2f, ground, triggers: false) ? 0 : 2;
    }

    public override void FixedUpdate()
    {
        m_CharacterController2D.Move(m_MoveVector * Clock.deltaTime);
        int ahead = CheckForObstacle(0.6f);
        if (m_moveType == 0)
        {
            if (ahead != 0) MoveBack();
        }
        else if (((Vector2)(m_tran.position - m_startPos)).sqrMagnitude >= m_dis - Nearly)
        {
            m_tran.position = m_endPos;
            bool walksOn = m_moveType == 1;
            Land();
            if (walksOn) MoveForward();
            else MoveBack();
        }
    }

    void Land()
    {
        (m_moveType, m_dis) = (0, 0);
        m_Collider.isTrigger = false;
        m_Rigid.gravityScale = 1;
    }

    public void MoveForward() => Walk(speed);
    public void MoveBack() => Walk(-speed);

    void Walk(float forward)
    {
        m_MoveVector = new Vector3(forward * m_SpriteForward.x, 0, 0);
        UpdateFacing();
    }

    /// <summary>Leaps to the nearest wall above and ahead. Where there is none, it turns back or tries to leap down.</summary>
    public void MoveUp()
    {
        if (!FindWall(wall => wall.y > m_tran.position.y && (wall.x - m_tran.position.x) * m_SpriteForward.x >= 0))
        {
            if (Chance.Range(0, 2) == 1) MoveDown();
            else MoveBack();
            return;
        }
        Leap();
        m_moveType = m_MoveVector.x > 0 == m_SpriteForward.x > 0 ? 1 : 2;
    }

    /// <summary>The same to a wall below.</summary>
    public void MoveDown()
    {
        if (!FindWall(wall => m_tran.position.y > wall.y + 2 * HalfWall && (wall.x - m_tran.position.x) * m_SpriteForward.x > 0))
        {
            if (Chance.Range(0, 2) == 1) MoveUp();
            else MoveBack();
            return;
        }
        Leap();
        m_moveType = 1;
    }

    bool FindWall(Func<Vector3, bool> fits)
    {
        m_dis = Searching;
        foreach (Transform wall in BokraXueRenGame.Instance.m_walls)
        {
            Vector3 at = wall.position;
            float away = ((Vector2)(at - m_tran.position)).sqrMagnitude;
            if (away >= m_maxDis || away >= m_dis || !fits(at)) continue;
            m_dis = away;
            m_endPos = at + new Vector3(0, HalfWall, 0);
        }
        if (m_dis < Searching) return true;
        m_dis = 0;
        return false;
    }

    /// <summary>Flies through everything up to its landing place.</summary>
    void Leap()
    {
        m_startPos = m_tran.position;
        m_MoveVector = (m_endPos - m_startPos).normalized * speed;
        m_Rigid.gravityScale = 0;
        m_Collider.isTrigger = true;
    }
}
