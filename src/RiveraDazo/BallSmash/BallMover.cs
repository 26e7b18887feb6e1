namespace BallSmash;

/// <summary>How the ball moves: it bounces on the tower, falls while the press is held, and rests on a wall for a moment before it breaks.</summary>
public class BallMover : Component
{
    /// <summary>Of a bounce, in metres.</summary>
    const float Height = 1.1f;

    /// <summary>Seconds until the ball is back at its floor, after a release and on a wall.</summary>
    const float Settle = 0.1f, WallSettle = 0.02f;

    /// <summary>How far below the last broken layer the ball's floor lies.</summary>
    public float m_stepSize = 0.3f;

    public float m_accSpeed = 3, m_speedUp = 6;

    /// <summary>Metres a second while it falls.</summary>
    public float m_velocity = 6;

    /// <summary>The press that was last acted on.</summary>
    [NotStored] public bool m_moveUp;

    /// <summary>It rests on a wall while the press is held.</summary>
    [NotStored] public bool m_stopped;

    [NotStored] public bool m_pressed, m_kill;

    /// <summary>When the press began and when a wall stopped the ball; -1 for never.</summary>
    [NotStored] public float m_moveTimeStart = -1, m_wallTime = -1;

    public Body m_rigBody;
    public EffectProc m_fxProc;

    /// <summary>When the bounce began at its floor, and when it was last heard.</summary>
    [NotStored] public float m_jumpTime, m_lastJump;

    [NotStored] public Vector3 m_minPos;

    /// <summary>The lowest place of a broken layer.</summary>
    public Vector3 LastKillPos { get; set; }

    public float MoveTime => m_moveTimeStart < 0 ? -1 : Clock.time - m_moveTimeStart;

    /// <summary>How long a wall may be pressed before it breaks the ball.</summary>
    public float AntiWallTime => Math.Clamp(MoveTime / 10, 0.1f, 0.12f);

    public bool isMoved => m_moveUp;
    public bool isStopped => m_stopped;
    public Vector3 Pos => Vector3.Min(Vector3.Min(floor, m_minPos), m_rigBody.position);

    Vector3 floor => LastKillPos - Vector3.up * m_stepSize;

    public void Reset() => Reset(Vector3.zero);

    public void Reset(Vector3 pos)
    {
        m_moveUp = m_stopped = m_pressed = m_kill = false;
        m_moveTimeStart = m_wallTime = -1;
        m_jumpTime = Clock.time;
        m_lastJump = 0;
        m_minPos = pos;
        LastKillPos = pos + Vector3.up * m_stepSize;
        m_rigBody.position = Vector3.zero;
        m_rigBody.velocity = Vector3.zero;
    }

    public void MoveUp(bool pressed)
    {
        m_pressed = pressed;
        m_stopped = false;
        if (pressed == m_moveUp || m_kill) return;
        m_moveUp = pressed;
        if (pressed)
        {
            m_moveTimeStart = Clock.time;
            m_rigBody.velocity = Vector3.down * m_velocity;
            GetComponent<Ball>().KillCounter = 0;
            return;
        }
        m_moveTimeStart = -1;
        Settled(Settle);
    }

    /// <summary>Stops, and glides to the floor.</summary>
    void Settled(float seconds)
    {
        m_rigBody.velocity = Vector3.zero;
        m_minPos = floor;
        if (!m_fxProc.HasEffects()) m_fxProc.AddEffect(new FxMoveRigidTo(m_minPos, seconds, false));
        m_jumpTime = Clock.time + seconds;
    }

    public override void Update()
    {
        if (m_kill) return;
        if (m_stopped)
        {
            if (m_pressed && Clock.time - m_wallTime > AntiWallTime) Kill();
        }
        else if (!m_moveUp) Bounce(Clock.time - m_jumpTime);
    }

    void Bounce(float time)
    {
        if (time < 0) return;
        float high = MathF.Abs(MathF.Sin(6 * time)), squash = 0.15f * MathF.Sin(12 * time);
        Vector3 at = m_rigBody.position;
        m_rigBody.position = new Vector3(at.x, floor.y + Height * high, at.z);
        transform.localScale = new Vector3(1 + squash, 1 - squash, 1 + squash);
        if (high >= 0.1f || Clock.time - m_lastJump <= 0.2f) return;
        m_lastJump = Clock.time;
        SoundsMan.Play("jump", 0);
        GetComponent<Ball>().RunParticles();
    }

    /// <summary>It fell on a wall.</summary>
    public void BallWall()
    {
        Settled(WallSettle);
        if (GetComponent<Ball>().KillCounter < 1)
        {
            Kill();
            return;
        }
        m_moveUp = false;
        m_stopped = true;
        m_wallTime = Clock.time;
    }

    public void Kill()
    {
        if (m_kill) return;
        m_kill = true;
        Game.Instance.onCrash();
        GetComponent<Ball>().Kill();
        m_rigBody.velocity = Vector3.zero;
    }
}
