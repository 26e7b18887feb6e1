namespace RiveraDazo.Kits.Launch;

public class FindChild
{
    /// <summary>A direct child first, then the children's own, one after the other; null when no descendant has the name.</summary>
    public static Transform FindChildByRecursion(Transform parent, string childName)
    {
        Transform found = parent.Find(childName);
        for (int i = 0; i < parent.childCount && found == null; i++) found = FindChildByRecursion(parent.GetChild(i), childName);
        return found;
    }
}
