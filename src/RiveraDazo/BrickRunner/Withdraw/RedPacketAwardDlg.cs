namespace BrickRunnerEnter;

/// <summary>Would show what a red packet held. Nothing opens it.</summary>
public class RedPacketAwardDlg : HaltingDlg
{
    public Label lAward;

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        if (button.name == "BtnExit") UIManager.instance.HideDlg<RedPacketAwardDlg>(false);
    }
}
