namespace BrickTower;

/// <summary>Finds objects by name: names are unique below the place where a search begins.</summary>
public static class FindGameObject
{
    /// <summary>A direct child first, else the first one in the trees below the children, or null.</summary>
    public static Transform FindChild(Transform parent, string name)
    {
        Transform found = parent.Find(name);
        for (int i = 0; found == null && i < parent.childCount; i++) found = FindChild(parent.GetChild(i), name);
        return found;
    }

    public static Transform FindUpParent(Transform node) => node.root;

    /// <summary>In the whole tree to which the node belongs.</summary>
    public static Transform FindTarget(Transform node, string name) => FindChild(FindUpParent(node), name);

    /// <summary>Another object of the same tree with this tag, or null.</summary>
    public static GameObject FindChildWithTag(Transform node, string tag)
    {
        foreach (Transform one in FindUpParent(node).GetComponentsInChildren<Transform>())
            if (one != node && one.tag == tag) return one.gameObject;
        return null;
    }
}
