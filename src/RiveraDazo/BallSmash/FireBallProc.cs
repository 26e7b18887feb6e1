namespace BallSmash;

/// <summary>The fire bar: it fills while layer after layer breaks, and once it is full nothing stops the ball until it has run out.</summary>
public class FireBallProc : Component
{
    /// <summary>Breaks that count for nothing.</summary>
    public int m_killsToStart = 5;

    /// <summary>For each break.</summary>
    public float m_fillSpeed = 0.05f;

    /// <summary>What is lost a second, before the fire and in it.</summary>
    public float m_unfillSpeed = 0.3f, m_fireSpeed = 0.5f;

    [NotStored] public int m_numKills;
    [NotStored] public float m_fireFill;
    [NotStored] public bool m_accFire, m_fire;

    public float GetFill => m_fireFill;
    public bool IsAccFire => m_accFire;
    public bool IsFire => m_fire;

    public void Reset() => (m_numKills, m_fireFill, m_accFire, m_fire) = (0, 0, false, false);

    public void onKillBrick()
    {
        if (++m_numKills <= m_killsToStart || m_fire) return;
        if (!m_accFire)
        {
            m_accFire = true;
            m_fireFill += m_fillSpeed;
        }
        m_fireFill += m_fillSpeed;
        BallSmashLevelEnter level = BallSmashLevelEnter.Ins;
        if (level != null && level.levelId == 1 && level.guideIndex == 2 && m_fireFill >= 0.2f) level.SetGuide();
        if (m_fireFill >= 1) (m_accFire, m_fire) = (false, true);
        m_fireFill = Maths.Clamp01(m_fireFill);
    }

    public override void FixedUpdate()
    {
        BallSmashLevelEnter level = BallSmashLevelEnter.Ins;
        if (m_fireFill <= 0 || (level != null && level.pauseFlag)) return;
        m_fireFill -= Clock.fixedDeltaTime * (m_fire ? m_fireSpeed : m_unfillSpeed);
        if (m_fireFill <= 0) Reset();
    }
}
