/*
 * Finds by name the hand and the text that TutorialPanel moves.
 */
namespace ZoraVurEzororu;

public class TutorialPanelProperty : YBasePanel
{
    public Image HandImage_Ima => Widget(ref field, "HandImage");
    public Label TutorialText_Tex => Widget(ref field, "TutorialText");
}
