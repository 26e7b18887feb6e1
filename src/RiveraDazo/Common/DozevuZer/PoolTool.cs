namespace vusk.DozevuZer;

/// <summary>Keeps the children of an object in step with a list.</summary>
public static class PoolTool
{
    public static void Reset(Transform child)
    {
        child.SetLocalPose(Vector3.zero, Rotation.identity);
        child.localScale = Vector3.one;
    }

    /// <summary>Shows one child for each item: makes missing ones from the template, and hides the template and what is too much.</summary>
    /// <param name="onUpdateItem">Takes child, item and its place in the list.</param>
    /// <param name="itemTemplet">Null: the first child.</param>
    [ScriptForms(typeof(object))]
    public static void TransformChildLoop<T>(Transform parent, List<T> datas, Action<Transform, T, int> onUpdateItem, Transform itemTemplet = null) =>
        TransformChildLoop(parent, datas.Count, onUpdateItem is null ? null : (child, i) => onUpdateItem(child, datas[i], i), itemTemplet);

    public static void TransformChildLoop(Transform parent, int dataCount, Action<Transform, int> onUpdateItem, Transform itemTemplet = null)
    {
        if (parent == null)
        {
            Log.Error("parent 参数为null了!");
            return;
        }
        if (itemTemplet == null)
        {
            if (parent.childCount == 0)
            {
                Log.Error("itemTemplet 参数为null了并且未在parent下找到可用的蒙板item！");
                return;
            }
            itemTemplet = parent.GetChild(0);
        }
        int first = itemTemplet.parent == parent ? 1 : 0;
        itemTemplet.gameObject.SetActive(false);
        while (parent.childCount < first + dataCount) Reset(Copy(itemTemplet, parent));
        for (int i = first + dataCount; i < parent.childCount; i++) parent.GetChild(i).gameObject.SetActive(false);
        for (int i = 0; i < dataCount; i++)
        {
            Transform child = parent.GetChild(first + i);
            child.gameObject.SetActive(true);
            onUpdateItem?.Invoke(child, i);
        }
    }

    /// <summary>Walks from the last child to the first.</summary>
    /// <param name="isOneLevel">False: each child's own children come right after it.</param>
    public static void EnumAllChild(Transform node, bool isOneLevel, Action<Transform> func)
    {
        for (int i = node.childCount - 1; i >= 0; i--)
        {
            Transform child = node.GetChild(i);
            func(child);
            if (!isOneLevel) EnumAllChild(child, false, func);
        }
    }

    /// <summary>Walks from the first child to the last.</summary>
    public static void EnumAllChild2(Transform node, bool isOneLevel, Action<Transform> func)
    {
        for (int i = 0; i < node.childCount; i++)
        {
            Transform child = node.GetChild(i);
            func(child);
            if (!isOneLevel) EnumAllChild2(child, false, func);
        }
    }

    /// <summary>Null when there is none.</summary>
    public static Transform GetRandomChild(Transform node) => node == null || node.childCount == 0 ? null : node.GetChild(Chance.Range(0, node.childCount));
}
