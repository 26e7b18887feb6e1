using Pellmark.Comp;
using Pellmark.Pool;

namespace BrickRunnerEnter;

/// <summary>Lends copies of templates by number, and remembers them until all are taken back. Each kind has its own, known by a static field.</summary>
public abstract class CoursePool<TSelf, TUnit> : BaseBehavior where TSelf : CoursePool<TSelf, TUnit> where TUnit : Pooled_BehaviorUnit
{
    public static TSelf instance;

    public List<GameObject> itemPrefab = new();

    /// <summary>Named like the last template, and alone of that name.</summary>
    public Pool_Comp m_Pool;
    public string _name;
    public Vector3 scaleV3 = Vector3.one, startV0 = Vector3.zero;

    protected override void OnInitFirst() => instance = (TSelf)this;
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    protected TUnit Take(int id)
    {
        _name = "Pool_" + itemPrefab[id].name;
        m_Pool = Singletons.Get<Pool_Comp>(_name);
        m_Pool.getList<TUnit>().setTemplate(itemPrefab[id]);
        m_Pool.transform.SetParent(transform, false);
        var unit = m_Pool.takeUnit<TUnit>();
        m_Pool.transform.position = Vector3.zero;
        m_Pool.transform.localScale = scaleV3;
        return unit;
    }

    /// <summary>What was lent by a pool that has ended since would stay on the course.</summary>
    protected void GiveBack(TUnit unit)
    {
        if (unit == null) return;
        unit.restore();
        if (!unit.transform.IsChildOf(transform)) Destroy(unit.gameObject);
    }
}
