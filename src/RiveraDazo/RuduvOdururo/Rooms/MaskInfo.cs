namespace RuduvOdururoEnter;

/// <summary>A row of <see cref="MaskDlg"/>.</summary>
public class MaskInfo : Component
{
    public int index;
    public Image maskImage;
    public Label maskName, maskInfo;

    /// <summary>What kind of reward it is.</summary>
    public GameObject dia, coin;
    public Label reward;
    public Button GetBtn;

    /// <summary>The reward is taken; the task is not done yet.</summary>
    public GameObject IsGot, Not;
    public Image slider;
    public Label show;
}
