namespace ZizedOzoziru.UiKit;

/// <summary>Switches its element between pages: looks that code chooses by their number.</summary>
[Serializable]
public sealed class UiController
{
    public string name = "";

    /// <summary>Its second 0 is how page 0 looks, its second 1 page 1, and so on.</summary>
    public Clip pages;

    [Stored("page")] int _page;
    GameObject shown;

    public event Action changed;

    public int selectedIndex
    {
        get => _page;
        set
        {
            if (_page == value) return;
            _page = value;
            Show();
            changed?.Invoke();
        }
    }

    internal void Take(GameObject element)
    {
        shown = element;
        Show();
    }

    void Show()
    {
        if (pages != null) pages.Sample(shown, _page);
    }
}
