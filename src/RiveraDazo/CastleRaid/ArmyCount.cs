/*
 * Reads both counts on each frame, but touches a label only when its text differs: the label then
 * jumps to 1.4 times its size and shrinks back to 1.
 */
namespace CastleRaid;

/// <summary>Shows how many stand on each side.</summary>
public class ArmyCount : Component
{
    public Label soldiers, foes;

    public override void Update()
    {
        GrassGameController controller = DrawThenArmyMain.instance.gameController;
        Show(soldiers, controller.GetAllSodier().Count);
        Show(foes, controller.foesLeft);
    }

    static void Show(Label label, int count)
    {
        string text = count.ToString();
        if (label.text == text) return;
        label.text = text;
        label.transform.localScale = Vector3.one * 1.4f;
        label.transform.TweenScale(1, 0.25f);
    }
}
