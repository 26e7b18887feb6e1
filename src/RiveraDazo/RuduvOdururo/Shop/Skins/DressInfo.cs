namespace RuduvOdururoEnter;

/// <summary>A skin on its page.</summary>
public class DressInfo : Component
{
    public int index;

    /// <summary>All show the skin.</summary>
    public List<Image> skins = new();
    public Button PutBtn;

    /// <summary>It is not owned yet; its price in coins or in films, or the wheel that has it.</summary>
    public GameObject noLock, dia;
    public Label price;
    public GameObject ad;
    public Label adSlider;
    public GameObject table;

    /// <summary>Worn, and only tried on. (The name is fixed.)</summary>
    public GameObject choose, clock;

    public override void Start()
    {
        foreach (Image picture in skins) picture.SetNativeSize();
    }
}
