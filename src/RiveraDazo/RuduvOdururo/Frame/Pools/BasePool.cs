/*
 * Keeps idle units in one list and the templates for new ones in another. GetUnit takes a unit off
 * the idle list, or copies a template if none fits, and SetUnit hides it and puts it back. The
 * pool thus grows only when no idle unit fits.
 */
namespace RuduvOdururoEnter;

/// <summary>Lends what waits, or copies of its templates.</summary>
public class BasePool : Component
{
    public List<UnitPool> unitPools = new();
    public List<GameObject> templateObjs = new();

    public virtual void Init() { }

    /// <param name="compare">None: any will do.</param>
    public virtual UnitPool GetUnit(Predicate<UnitPool> compare = null)
    {
        UnitPool unit = unitPools.Find(compare ?? (_ => true));
        if (unit != null) unitPools.Remove(unit);
        else
        {
            // The filter sees the template's own UnitPool, so it can only test what a copy shares
            // with it.
            GameObject template = templateObjs.Find(t => compare is null || compare(t.GetComponent<UnitPool>()));
            if (template == null) return null;
            unit = Copy(template).GetComponent<UnitPool>();
        }
        unit.OnStore();
        return unit;
    }

    public virtual void SetUnit(UnitPool unit)
    {
        unit.transform.SetParent(transform);
        unit.OnRestore();
        unitPools.Add(unit);
    }

    public void SetTemplate(GameObject obj)
    {
        if (!templateObjs.Contains(obj)) templateObjs.Add(obj);
    }

    public void SetTemplate(List<GameObject> objs) => objs.ForEach(SetTemplate);
}
