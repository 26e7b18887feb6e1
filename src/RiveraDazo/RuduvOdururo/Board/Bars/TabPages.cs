namespace RuduvOdururoEnter;

/// <summary>Shows the page of the chosen tab. A page that closes itself leads home, and so does the shop.</summary>
public class TabPages : Component
{
    /// <summary>One for each tab; none for the home screen and the shop, which opens by itself.</summary>
    public List<GameObject> pages = new();
    int shown = MainBotton.Home;

    /// <summary>The shop comes a moment after its tab is pressed.</summary>
    bool wasOpen;

    static bool isShopOpen => TankShopDlg.Instance != null && TankShopDlg.Instance.gameObject.activeInHierarchy;

    public override void OnEnable()
    {
        Switch(false);
        shown = MainBotton.Home;
    }

    public override void Update()
    {
        MainBotton bar = MainBotton.Instance;
        if (bar.showId != shown)
        {
            Switch(false);
            if (bar.showId != MainBotton.Home) UIManager.Instance.HideDlg<TankShopDlg>(false);
            shown = bar.showId;
            wasOpen = false;
            Switch(true);
            return;
        }
        bool isOpen = shown == MainBotton.Shop ? isShopOpen : pages[shown] == null || pages[shown].activeSelf;
        if (wasOpen && !isOpen)
        {
            bar.showId = MainBotton.Home;
            bar.Show(false);
        }
        wasOpen = isOpen;
    }

    void Switch(bool on)
    {
        if (pages[shown] != null) pages[shown].SetActive(on);
    }
}
