/*
 * Finds the parts of the boss warning by path on first use; no buttons are registered.
 */
namespace ZoraVurEzororu;

public class BossPanelProperty : YBasePanel
{
    public Image BossPanelBG_Ima => Widget(ref field, "BossPanelBG");
    public Image BossBG_Ima => Widget(ref field, "BossBG");
    public Rectangle BossPos_Rec => Widget(ref field, "BossPos");
    public Label HintText_Tex => Widget(ref field, "HintText");
}
