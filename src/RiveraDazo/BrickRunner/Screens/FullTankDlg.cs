namespace BrickRunnerEnter;

/// <summary>No board can be taken until the next one has come back.</summary>
public class FullTankDlg : BaseDlg
{
    public ClipPlayer anim;

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        // "BtnAd" would show an advert; no platform here has any.
        if (button.name == "ClostBtn") Leave(anim, () => UIManager.instance.HideDlg<FullTankDlg>(false), "CenterScaleOut");
    }
}
