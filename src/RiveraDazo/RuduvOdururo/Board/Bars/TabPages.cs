namespace RuduvOdururoEnter;

/// <summary>Shows the page of the chosen tab. A page that closes itself leads home.</summary>
public class TabPages : Component
{
    /// <summary>One for each tab; none for the home screen and the shop, which opens by itself.</summary>
    public List<GameObject> pages = new();
    int shown = MainBotton.Home;

    public override void Update()
    {
        MainBotton bar = MainBotton.Instance;
        if (bar.showId != shown)
        {
            Switch(false);
            shown = bar.showId;
            Switch(true);
        }
        else if (pages[shown] != null && !pages[shown].activeSelf)
        {
            bar.showId = MainBotton.Home;
            bar.Show(false);
        }
    }

    void Switch(bool on)
    {
        if (pages[shown] != null) pages[shown].SetActive(on);
    }
}
