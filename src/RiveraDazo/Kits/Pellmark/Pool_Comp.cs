/*
 * Each list reports to this pool when it lends a unit or takes one back, and the pool moves the
 * unit's object below the matching parent.
 */
using Pellmark.Util;

namespace Pellmark.Pool;

/// <summary>Keeps lent units below one object, and those that wait below another, which is switched off.</summary>
public class Pool_Comp : Pool_Base<Pooled_BehaviorUnit, Pool_UnitList_Comp>
{
    public Transform m_work, m_idle;

    protected override void OnInitFirst()
    {
        // Parents that were assigned beforehand are kept.
        if (m_work == null) m_work = CompUtil.Create(transform, "work");
        if (m_idle != null) return;
        m_idle = CompUtil.Create(transform, "idle");
        // Whatever lies below an inactive object is inactive too, so idle units need no switching
        // off of their own.
        m_idle.gameObject.SetActive(false);
    }

    protected override Pool_UnitList_Comp createNewUnitList<UT>()
    {
        var list = new Pool_UnitList_Comp();
        list.setPool(this);
        return list;
    }

    public void OnUnitChangePool(Pooled_BehaviorUnit unit)
    {
        // The list has set InPool before it calls this.
        if (unit != null) unit.transform.SetParent(unit.state().InPool == Pool_Type.Work ? m_work : m_idle, true);
    }
}
