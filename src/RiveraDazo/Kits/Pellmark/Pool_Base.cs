/*
 * Sorts units into lists by the exact type asked for, making each list at the first request. The
 * subclass decides how a list is made; the list itself makes, lends and takes back the units.
 */
using Pellmark.Comp;

namespace Pellmark.Pool;

/// <summary>A list of units for each kind that somebody asked for.</summary>
public abstract class Pool_Base<UnitType, UnitList> : BaseBehavior where UnitType : class, Pool_Unit where UnitList : Pool_UnitList<UnitType>, new()
{
    readonly Dictionary<Type, UnitList> m_poolTale = new();

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    protected abstract UnitList createNewUnitList<UT>();

    /// <summary>
    /// A template must be set on this list before takeUnit has to make a unit, or the unit gets a
    /// plain object.
    /// </summary>
    public UnitList getList<T>()
    {
        if (!m_poolTale.TryGetValue(typeof(T), out UnitList list)) m_poolTale[typeof(T)] = list = createNewUnitList<T>();
        return list;
    }

    public T takeUnit<T>() where T : class, UnitType => getList<T>().takeUnit<T>() as T;
}
