namespace Pellmark.Pool;

/// <summary>The units of one kind: those that wait, the one that came back first in front, and those that are lent.</summary>
public abstract class Pool_UnitList<T> where T : class, Pool_Unit
{
    protected object m_template;
    protected List<T> m_idleList = new(), m_workList = new();

    /// <summary>How many were made so far.</summary>
    protected int m_createdNum;

    public void setTemplate(object template) => m_template = template;

    public virtual T takeUnit<UT>() where UT : T
    {
        // One that was destroyed elsewhere cannot be lent again.
        m_idleList.RemoveAll(u => IsNone(u));
        T unit;
        if (m_idleList.Count == 0)
        {
            unit = createNewUnit<UT>();
            unit.setParentList(this);
            m_createdNum++;
        }
        else
        {
            unit = m_idleList[0];
            m_idleList.RemoveAt(0);
        }
        m_workList.Add(unit);
        unit.state().InPool = Pool_Type.Work;
        OnUnitChangePool(unit);
        return unit;
    }

    public virtual void restoreUnit(T unit)
    {
        if (IsNone(unit) || unit.state().InPool != Pool_Type.Work) return;
        m_workList.Remove(unit);
        m_idleList.Add(unit);
        unit.state().InPool = Pool_Type.Idle;
        OnUnitChangePool(unit);
    }

    protected abstract void OnUnitChangePool(T unit);
    protected abstract T createNewUnit<UT>() where UT : T;
}
