/*
 * Hands out inactive copies of a template and makes another when all are in use. A copy's own
 * active flag is the only record of whether it is taken, so switching it off returns it. Copies
 * keep their state, and whoever takes one must set it up anew.
 */
namespace PimzoParkInc;

/// <summary>Copies of one template, made beforehand.</summary>
public class Pool
{
    readonly GameObject template;
    readonly Transform container;
    readonly List<GameObject> copies = new();

    public string name { get; }

    public Pool(string name, GameObject template, int size, Transform parent)
    {
        (this.name, this.template) = (name, template);
        container = new GameObject(name).transform;
        container.SetParent(parent, false);
        if (template == null) return;
        for (int i = 0; i < size; i++) Add();
    }

    GameObject Add()
    {
        GameObject copy = Copy(template, container);
        copy.SetActive(false);
        copies.Add(copy);
        return copy;
    }

    public T Take<T>() where T : Component
    {
        // Asks for the copy's own flag, so hiding a parent does not make its copies count as idle.
        if (!copies.Find(c => !c.activeSelf).Exists(out GameObject idle)) idle = Add();
        idle.SetActive(true);
        return idle.GetComponent<T>();
    }

    public void ReturnAll()
    {
        foreach (GameObject copy in copies) copy.SetActive(false);
    }

    public void Delete()
    {
        if (container != null) DestroyNow(container.gameObject);
        copies.Clear();
    }
}
