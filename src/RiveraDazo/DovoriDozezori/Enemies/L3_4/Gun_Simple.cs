/*
 * Fires at a steady rate from a shared pool. OnInitFirst fetches the pool and gives its bullet
 * list the template, which has to happen before OnUpdate takes units and sets them at the gun's
 * pose. Take and UseTemplate must name the same bullet type.
 */
using Pellmark.Comp;
using Pellmark.Pool;

namespace L3_4;

/// <summary>Fires bullets out of the pool that all share.</summary>
public class Gun_Simple : BaseBehavior
{
    public GameObject m_bulletTemplate;
    public Pool_Comp m_compPool;

    /// <summary>Seconds.</summary>
    public float m_fireRate = 0.5f, m_fireTick;

    protected virtual Pool_Comp pool => Singletons.Get<Pool_Comp>("pool_comps");
    protected virtual Pooled_BehaviorUnit Take() => m_compPool.takeUnit<Bullet>();
    protected virtual void UseTemplate() => m_compPool.getList<Bullet>().setTemplate(m_bulletTemplate);

    protected override void OnInitFirst()
    {
        m_compPool = pool;
        UseTemplate();
    }

    protected override void OnInitSecond() { }

    protected override void OnUpdate()
    {
        m_fireTick -= Clock.deltaTime;
        if (m_fireTick >= 0) return;
        // Adding keeps the overshoot, so the rate does not drift: -0.02 becomes 0.48, not 0.5.
        m_fireTick += m_fireRate;
        Take().transform.SetPose(transform.position, transform.rotation);
    }
}
