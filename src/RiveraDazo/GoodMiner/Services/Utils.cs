namespace GoodMiner;

public static class Utils
{
    /// <summary>A random place of the list, the more often the greater its weight; -1 when all are 0.</summary>
    public static int RandomIndex(int[] weights)
    {
        int total = weights.Sum();
        if (total == 0) return -1;
        int drawn = Chance.Range(0, total), index = 0;
        while (drawn >= weights[index]) drawn -= weights[index++];
        return index;
    }

    /// <summary>From the middle of the screen.</summary>
    public static Vector2 WorldToScreenPos(Transform trans)
    {
        Vector3 point = Camera.main.WorldToScreenPoint(trans.position);
        return new Vector2(point.x - Screen.width / 2, point.y - Screen.height / 2);
    }

    /// <summary>Of the direct children only.</summary>
    public static List<T> FindChildrenComponent<T>(Transform root) where T : class => FindChildrenComponent<T>(root, true);

    public static List<T> FindChildrenComponent<T>(Transform root, bool includeInactive) where T : class
    {
        var found = new List<T>();
        for (int i = 0; i < root.childCount; i++)
            if ((includeInactive || root.GetChild(i).gameObject.activeSelf) && root.GetChild(i).TryGetComponent(out T component)) found.Add(component);
        return found;
    }

    /// <summary>Shuffles the list itself.</summary>
    public static List<T> GetDisorderList<T>(List<T> list)
    {
        var random = new Random(Clock.tickCount);
        for (int i = 0; i < list.Count; i++)
        {
            int other = random.Next(i, list.Count);
            (list[i], list[other]) = (list[other], list[i]);
        }
        return list;
    }
}
