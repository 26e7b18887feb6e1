namespace RuduvOdururoEnter;

/// <summary>A page's button in the level history.</summary>
public class ButtonItem : Component
{
    public int index;

    /// <summary>The line to the next button; the last one has none.</summary>
    public GameObject gang;

    /// <summary>Grows while its page is shown.</summary>
    public Image bg;
    public GameObject trueBg;
    public Image noBg;

    /// <param name="show">It is the last one.</param>
    public void Inif(int index, bool show)
    {
        this.index = index;
        gang.SetActive(!show);
        trueBg.SetActive(!show);
        noBg.gameObject.SetActive(show);
    }
}
