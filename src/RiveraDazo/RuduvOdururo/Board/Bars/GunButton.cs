namespace RuduvOdururoEnter;

/// <summary>Leads to the gun shop, and tells from what price on it sells. The press that ends the first lesson brings a gun instead: a beginner has no coins.</summary>
public class GunButton : Component
{
    /// <summary>The shop's tab.</summary>
    public GameObject tab;
    public Label price;
    int shown = -1;

    static bool isFree => !BaseGuide.IsDone(GuideId.BuyTankBtn);

    public override void Update()
    {
        int asked = isFree ? 0 : (int)GunItem.Price(1);
        if (asked == shown) return;
        shown = asked;
        price.text = isFree ? RuduvOdururoEnter.Instance.freeText : UIManager.Instance.SetNumGUI(asked);
    }

    public void Press()
    {
        if (isFree) AirportManager.Instance.CreatePlane(1);
        else MainBotton.Instance.OnBtnListener(tab);
    }
}
