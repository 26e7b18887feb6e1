/// <summary>The place of a renderer among others of its layer.</summary>
[Serializable]
public class OrderConfig
{
    public Renderer mr;
    public int order;

    public void ChangeOrder()
    {
        if (mr == null || mr.sortingOrder == order) return;
        Log.Info("Change order in:" + mr.name + " new:" + order + " ,old:" + mr.sortingOrder);
        mr.sortingOrder = order;
    }
}
