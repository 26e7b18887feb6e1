namespace RuduvOdururoEnter;

/// <summary>Lets a clip switch the light around the dice's button.</summary>
public class DicePlayBtnLightWave : Component
{
    DiceDlg dialog;

    public override void Awake() => dialog = GetComponentInParent<DiceDlg>();

    public void SetPlayBtnLightState(int num) => dialog.SetPlayBtnLightWave(num);
}
