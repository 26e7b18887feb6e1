namespace RuduvOdururoEnter;

/// <summary>Leads to the gun shop. The press that ends the first lesson brings a gun instead: a beginner has no coins.</summary>
public class GunButton : Component
{
    /// <summary>The shop's tab.</summary>
    public GameObject tab;

    public void Press()
    {
        if (BaseGuide.IsDone(GuideId.BuyTankBtn)) MainBotton.Instance.OnBtnListener(tab);
        else AirportManager.Instance.CreatePlane(1);
    }
}
