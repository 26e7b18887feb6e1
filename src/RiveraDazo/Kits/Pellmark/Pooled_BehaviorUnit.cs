/*
 * Each unit remembers the list that made it, and restore hands it back there. A second restore
 * does nothing, since the unit is idle by then.
 */
using Pellmark.Comp;

namespace Pellmark.Pool;

/// <summary>A component whose object is lent by a pool.</summary>
public abstract class Pooled_BehaviorUnit : BaseBehavior, Pool_Unit
{
    readonly Pool_UnitState m_unitState = new();
    Pool_UnitList<Pooled_BehaviorUnit> m_parentList;

    public virtual Pool_UnitState state() => m_unitState;
    public virtual void setParentList(object parentList) => m_parentList = parentList as Pool_UnitList<Pooled_BehaviorUnit>;
    public virtual void restore() => m_parentList?.restoreUnit(this);
}
