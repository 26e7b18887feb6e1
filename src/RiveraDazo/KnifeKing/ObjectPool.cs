namespace KnifeKing;

/// <summary>Lends copies of templates, by name, and takes them back.</summary>
public class ObjectPool : Component
{
    static ObjectPool _ins;

    public static ObjectPool Ins => _ins;

    readonly Dictionary<string, List<GameObject>> objectPool = new();

    public override void Awake()
    {
        if (_ins == null) _ins = this;
    }

    /// <param name="parent">For a new copy; one that was lent before stays where it was.</param>
    public GameObject GetObject(GameObject template, Transform parent)
    {
        List<GameObject> idle = IdleOf(template.name);
        if (idle.Count == 0)
        {
            GameObject made = Copy(template, parent);
            made.name = template.name;
            idle.Add(made);
        }
        GameObject lent = idle[0];
        idle.RemoveAt(0);
        lent.SetActive(true);
        return lent;
    }

    public void PushObject(GameObject returned)
    {
        IdleOf(returned.name).Add(returned);
        returned.SetActive(false);
    }

    List<GameObject> IdleOf(string name)
    {
        if (!objectPool.TryGetValue(name, out List<GameObject> idle)) objectPool[name] = idle = new();
        return idle;
    }
}
