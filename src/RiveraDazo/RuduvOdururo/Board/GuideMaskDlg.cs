namespace RuduvOdururoEnter;

/// <summary>Darkens the screen but for what a guide points at.</summary>
public class GuideMaskDlg : BaseDlg
{
    public static GuideMaskDlg instance;

    public GameObject guideMask, guideMoveFinger, guideFinger;

    public override void Awake() => instance = this;
}
