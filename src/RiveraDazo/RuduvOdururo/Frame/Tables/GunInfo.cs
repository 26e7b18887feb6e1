namespace RuduvOdururoEnter;

/// <summary>A gun in the list of those one may carry.</summary>
public class GunInfo : Component
{
    public int index;
    public Image gun;
    public GameObject choose;
    public Button PutBtn;
}
