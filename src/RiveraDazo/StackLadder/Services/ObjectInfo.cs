namespace StackLadderEnter;

/// <summary>Copies of one template that nobody uses now; the one that came first goes first.</summary>
public class ObjectInfo
{
    public List<GameObject> canUseList = new();

    /// <summary>Of the template, and the name of every copy.</summary>
    public string path;

    /// <returns>Null without a template.</returns>
    public GameObject Get()
    {
        GameObject go;
        if (canUseList.Count > 0)
        {
            go = canUseList[0];
            canUseList.RemoveAt(0);
        }
        else
        {
            GameObject template = ObjectPool.Instance.GetPrefab(path);
            if (template == null) return null;
            go = Copy(template, ObjectPool.Instance.ObjectPoolTR);
        }
        go.name = path;
        return go;
    }
}
