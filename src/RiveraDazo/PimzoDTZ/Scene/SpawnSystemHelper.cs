/*
 * Makes the copies of each listed template in Awake, switched off, and keeps them in one queue for
 * each template. GetNextObject takes the copy at the front and puts it at the back at once, so the
 * queue never shrinks and nobody has to give a copy back. In return, a copy can be handed out
 * again while it is still in use.
 */
namespace vuskPimzoDTZEnter;

/// <summary>Copies made beforehand, which are handed out in turn.</summary>
public class SpawnSystemHelper : LevelPart<SpawnSystemHelper>
{
    [Serializable]
    public class Stock
    {
        public GameObject template;
        public int amount = 8;
    }

    public List<Stock> stocks = [];

    readonly Dictionary<GameObject, Queue<GameObject>> copies = [];

    public override void Awake()
    {
        base.Awake();
        foreach (Stock one in stocks)
        {
            var made = new Queue<GameObject>();
            for (int i = 0; i < one.amount; i++)
            {
                GameObject copy = Copy(one.template, transform);
                copy.SetActive(false);
                made.Enqueue(copy);
            }
            copies[one.template] = made;
        }
    }

    /// <summary>Null for a template that is not in stock.</summary>
    public static GameObject GetNextObject(GameObject template, bool activate)
    {
        if (Instance == null) return null;
        if (!Instance.copies.TryGetValue(template, out Queue<GameObject> made))
        {
            Log.Error(template.name + " is not in the stocks of " + Instance.name + ": add it there");
            return null;
        }
        // With 8 copies the ninth call gets the first one again. The amount has to be at least 1,
        // as Dequeue throws on an empty queue.
        GameObject next = made.Dequeue();
        made.Enqueue(next);
        // One that is still in use begins anew.
        next.SetActive(false);
        next.SetActive(activate);
        return next;
    }

    public static GameObject GetNextObject(GameObject template, Vector3 position, bool activate)
    {
        // Fetched switched off, so that the copy already stands in its new place when it is
        // switched on.
        GameObject next = GetNextObject(template, false);
        if (next == null) return null;
        next.transform.position = new Vector3(position.x, position.y, 0);
        next.SetActive(activate);
        return next;
    }
}
