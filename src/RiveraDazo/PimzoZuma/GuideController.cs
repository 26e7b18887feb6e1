namespace vuskPimzoZadiEnter;

public class GuideController : Component
{
    public static GuideController instance;

    /// <summary>As they were found last.</summary>
    public Guide[] guides = [];

    public override void Awake() => instance = this;

    public override void OnDestroy()
    {
        if ((object)instance == this) instance = null;
    }

    IEnumerable<Guide> Find(Guide.Type type)
    {
        guides = transform.root.GetComponentsInChildren<Guide>();
        return guides.Where(guide => guide.type == type);
    }

    public void Show(Guide.Type type)
    {
        foreach (Guide guide in Find(type)) guide.Show();
    }

    public void Done(Guide.Type type)
    {
        foreach (Guide guide in Find(type)) guide.Done();
    }

    public bool IsShowing(Guide.Type type) => Array.Find(guides, guide => guide != null && guide.type == type) is var first && first != null && first.content.activeSelf;
}
