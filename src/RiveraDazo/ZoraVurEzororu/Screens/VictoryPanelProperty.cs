/*
 * Finds the widgets of the victory screen by path, where a path such as Money/MoneyIcon reaches a
 * child of a child. ButtonRegister ties GetBtn to a handler that is empty here and that
 * VictoryPanel overrides to pay the award.
 */
namespace ZoraVurEzororu;

public class VictoryPanelProperty : YBasePanel
{
    public Image PanelBG_Ima => Widget(ref field, "PanelBG");
    public Label Title_Tex => Widget(ref field, "Title");
    public Image MoneyPrefab_Ima => Widget(ref field, "MoneyPrefab");
    public Rectangle Money_Rec => Widget(ref field, "Money");
    public Image MoneyIcon_Ima => Widget(ref field, "Money/MoneyIcon");
    public Label MoneyNumber_Tex => Widget(ref field, "Money/MoneyNumber");
    public Button GetBtn_Btn => Widget(ref field, "GetBtn");
    public Label GetText_Tex => Widget(ref field, "GetBtn/GetText");
    public Rectangle ConfettiBlastRainbow_Rec => Widget(ref field, "ConfettiBlastRainbow");

    public override void ButtonRegister() => GetBtn_Btn.onClick.AddListener(OnGetBtnBtnClick);

    public virtual void OnGetBtnBtnClick() { }
}
