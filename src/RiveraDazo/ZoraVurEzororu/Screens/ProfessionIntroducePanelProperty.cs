/*
 * Finds the widgets of the introduction panel by their paths, with each property's backing field
 * passed to Widget by reference, and ties the close button to a handler that
 * ProfessionIntroducePanel overrides.
 */
namespace ZoraVurEzororu;

public class ProfessionIntroducePanelProperty : YBasePanel
{
    public Image ProfessionIntroduceBG_Ima => Widget(ref field, "ProfessionIntroduceBG");
    public Button CloseBtn_Btn => Widget(ref field, "CloseBtn");
    public Rectangle Show_Rec => Widget(ref field, "Show");
    public Rectangle ShowOneProfession_Rec => Widget(ref field, "Show/ShowOneProfession");
    public Rectangle ShowTwoProfession_Rec => Widget(ref field, "Show/ShowTwoProfession");

    public override void ButtonRegister() => CloseBtn_Btn.onClick.AddListener(OnCloseBtnBtnClick);

    public virtual void OnCloseBtnBtnClick() { }
}
