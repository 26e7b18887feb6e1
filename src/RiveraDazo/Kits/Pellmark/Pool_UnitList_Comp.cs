/*
 * Makes component units from the template, or on a bare object without one, and tells its pool of
 * each change.
 */
namespace Pellmark.Pool;

public class Pool_UnitList_Comp : Pool_UnitList<Pooled_BehaviorUnit>
{
    Pool_Comp m_pool;

    public void setPool(Pool_Comp pool) => m_pool = pool;

    protected override void OnUnitChangePool(Pooled_BehaviorUnit unit)
    {
        if (m_pool != null) m_pool.OnUnitChangePool(unit);
    }

    protected override Pooled_BehaviorUnit createNewUnit<UT>()
    {
        GameObject made = m_template is GameObject template && template != null ? Copy(template) : new GameObject(typeof(UT).Name);
        // The count rises after the unit is made, so the first gets "_0".
        made.name += "_" + m_createdNum;
        var unit = made.GetComponent<UT>();
        if (unit == null) unit = (UT)made.AddComponent(typeof(UT));
        // Runs both setup steps now, so the unit is ready when lent, without waiting for Start.
        unit.DoInit();
        return unit;
    }
}
