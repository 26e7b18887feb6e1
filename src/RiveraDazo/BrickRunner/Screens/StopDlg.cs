namespace BrickRunnerEnter;

/// <summary>Nothing opens it, and its buttons only click.</summary>
public class StopDlg : BaseDlg
{
    public void Init() { }
    public void BtnClick(GameObject button) => SoundManager.instance.Play(SoundId.UIBtn);
}
