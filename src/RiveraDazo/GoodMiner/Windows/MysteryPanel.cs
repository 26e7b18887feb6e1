namespace GoodMiner;

/// <summary>A prize that does not tell yet what it is.</summary>
public class MysteryPanel : UIMonoBehaviour
{
    public Button continueBtn;
    public Transform lightImg;

    /// <summary>Kept: nothing shows the kind.</summary>
    public Image rewardIcon;
    int rewardType;

    public override void Init(object param)
    {
        base.Init(param);
        rewardType = (int)param;
        continueBtn.onClick.AddListener(OnClickBtnContinue);
        TurningLight.Turn(lightImg);
    }

    void OnClickBtnContinue() => Close();

    public override void Close()
    {
        Tweens.Stop(lightImg);
        base.Close();
    }
}
