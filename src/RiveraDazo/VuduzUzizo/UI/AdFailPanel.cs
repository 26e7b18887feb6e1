namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>Says that an advert did not play, and so nothing was earned.</summary>
public class AdFailPanel : BasePanel
{
    public override void InitComponents()
    {
        FindComponent<Button>();
        FindComponent<Label>();
    }

    public override void Show(object info)
    {
        GetUIComponent<Label>("Txt_Oh").text = I18nUtil.Get("AdOh");
        GetUIComponent<Label>("Txt_Fail").text = I18nUtil.Get("AdFail");
        GetUIComponent<Label>("Txt_Try").text = I18nUtil.Get("AdTry");
    }

    public override void OnButtonClick(string name) => UIManager.Instance.Hide(UIDefine.AdFailPanel);
}
