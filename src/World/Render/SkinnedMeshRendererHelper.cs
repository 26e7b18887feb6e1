/// <summary>Lists and sets the order in which the parts of a thing are drawn.</summary>
public class SkinnedMeshRendererHelper : Component
{
    public List<OrderConfig> list = new();
    public Renderer select;
    public OrderConfig Edit;
    public int SeqOrder = 200;

    static OrderConfig Of(Renderer renderer) => new() { mr = renderer, order = renderer.sortingOrder };

    public void FindAllMeshRenderer() => list = GetComponentsInChildren<Renderer>(true).Distinct().Select(Of).ToList();

    public void ChangeRenderer()
    {
        if (select != null) Edit = Of(select);
    }

    public void SeqSorter()
    {
        foreach (Renderer renderer in GetComponentsInChildren<Renderer>(true)) renderer.sortingOrder = SeqOrder;
    }
}
