using Pellmark.Pool;

namespace L3_4;

/// <summary>Flies ahead for a while, then waits in its pool for the next shot.</summary>
public class Bullet : Pooled_BehaviorUnit
{
    public float m_moveVelocity = 10;

    /// <summary>Seconds.</summary>
    public float m_moveTime = 3, m_moveTimeTick;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    protected override void OnUpdate()
    {
        m_moveTimeTick += Clock.deltaTime;
        if (m_moveTimeTick >= m_moveTime)
        {
            m_moveTimeTick = 0;
            restore();
        }
        else transform.position += transform.forward * (m_moveVelocity * Clock.deltaTime);
    }
}
