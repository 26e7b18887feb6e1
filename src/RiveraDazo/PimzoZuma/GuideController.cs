/*
 * Shows and ends hints by type. Show and Done search the whole tree below the root anew and keep
 * the result in guides, which IsShowing reads.
 */
namespace vuskPimzoZadiEnter;

public class GuideController : ScenePart<GuideController>
{
    /// <summary>As they were found last.</summary>
    public Guide[] guides = [];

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

    /// <summary>
    /// Makes no search of its own: it asks the first match among the guides found last, passing
    /// over destroyed ones.
    /// </summary>
    public bool IsShowing(Guide.Type type) => Array.Find(guides, guide => guide != null && guide.type == type) is var first && first != null && first.content.activeSelf;
}
