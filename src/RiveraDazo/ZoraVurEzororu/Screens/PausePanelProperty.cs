/*
 * Finds the widgets of the pause screen by path on first use and ties the continue button to an
 * empty virtual handler, which PausePanel overrides with the real work.
 */
namespace ZoraVurEzororu;

public class PausePanelProperty : YBasePanel
{
    public Image PausePanelBG_Ima => Widget(ref field, "PausePanelBG");
    public Rectangle Panel_Rec => Widget(ref field, "Panel");
    public Image BG_Ima => Widget(ref field, "Panel/BG");
    public Button ContinueBtn_Btn => Widget(ref field, "Panel/ContinueBtn");
    public Label PauseText_Tex => Widget(ref field, "PauseText");

    public override void ButtonRegister() => ContinueBtn_Btn.onClick.AddListener(OnContinueBtnBtnClick);

    public virtual void OnContinueBtnBtnClick() { }
}
