/*
 * Shows the text given to Init on a background fitted to it, and closes itself after two seconds.
 */
namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>A message that goes by itself.</summary>
public class Alert : UIMonoBehaviour
{
    const float Seconds = 2, LeastWidth = 500, GreatestShare = 0.56f;

    public GameObject background;
    public Label info;

    public override void Init(object param)
    {
        base.Init(param);
        info.text = param as string ?? "";
        float width = info.preferredWidth;
        // With a screen 1000 wide, a text of 700 gets 560, and one of 300 gets 500.
        Utility.SceneUI.SetWidth(background, width < LeastWidth ? LeastWidth : MathF.Min(width, Screen.width * GreatestShare));
    }

    public override void Start() => StartOnceTimer(_ => Close(), Seconds);
}
