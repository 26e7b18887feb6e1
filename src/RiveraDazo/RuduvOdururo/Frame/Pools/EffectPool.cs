/*
 * Copies numbered effect templates into the scene and remembers the copies. Both CreateOne
 * overloads go through Make, which places, shows and lists a copy and starts its clock; they
 * differ only in how they turn it. An EffectItem leaves the list by itself when its time is up,
 * and DesObjAll ends the rest early.
 */
namespace RuduvOdururoEnter;

/// <summary>Smoke, sparks and flashes by number: 0 hit, 1 blast, 2 to 4 muzzle, 4 and 5 a new magazine, 6 dust of a landing, 7 a small drum, 8 a struck wall.</summary>
public class EffectPool : BaseBehavior
{
    public static EffectPool _instance;

    /// <summary>
    /// An effect's number is its position here, so the order counts.
    /// </summary>
    public List<GameObject> effectList = new();
    public List<GameObject> createEffectList = new();

    public override void OnEnable() => _instance = this;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public EffectItem CreateOne(Transform target, Vector3 direction, int index)
    {
        EffectItem made = Make(target.position, index);
        Transform place = made.transform;
        if (direction == Vector3.zero) return made;
        // Number 0 is turned by forward and 5 by right; 2 and 4 get both, with right set last.
        // Other numbers keep their template's rotation.
        if (index is 0 or 2 or 4) place.forward = direction;
        if (index is 2 or 4 or 5) place.right = direction;
        if (index == 0) place.position += place.forward;
        else if (index == 2) place.position -= target.right * 0.1f;
        return made;
    }

    public EffectItem CreateOne(Vector3 position, int index)
    {
        EffectItem made = Make(position, index);
        made.transform.rotation = Rotation.identity;
        return made;
    }

    EffectItem Make(Vector3 position, int index)
    {
        GameObject made = Copy(effectList[index], transform);
        made.transform.position = position;
        made.SetActive(true);
        createEffectList.Add(made);
        var item = made.GetComponent<EffectItem>();
        item.Info(index);
        return item;
    }

    public void DesObjAll()
    {
        // Looping over a copy, since restore removes the item from the list itself.
        foreach (GameObject effect in createEffectList.ToArray())
            if (effect != null && effect.TryGetComponent(out EffectItem item)) item.restore();
        createEffectList = new();
    }
}
