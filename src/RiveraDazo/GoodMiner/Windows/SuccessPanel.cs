namespace GoodMiner;

/// <summary>The level is won, and its money can be collected.</summary>
public class SuccessPanel : UIMonoBehaviour
{
    public Button freeReceiveBtn;
    public Transform lightEffect;
    public Label baseMoneyText;

    /// <summary>Kept: for doubling the money, which nobody can do yet.</summary>
    public Transform pointerObj;
    public Label videoText;
    public PointerRotateMono pointerRotateMono;
    public Animator pointAnimator;

    Tween lightTween;

    public override void Init(object param)
    {
        base.Init(param);
        GI.Data.CurState = CurState.End;
        freeReceiveBtn.onClick.AddListener(OnClickBtnFreeReceive);
        lightTween = RotateLight();
        baseMoneyText.text = GameManager.Instance.levelManager.TargetMoney.ToString();
    }

    Tween RotateLight() => TurningLight.Turn(lightEffect);

    void OnClickBtnFreeReceive()
    {
        // Once: while the panel fades, it can still be touched.
        freeReceiveBtn.onClick.RemoveListener(OnClickBtnFreeReceive);
        GI.Data.Money += GameManager.Instance.levelManager.TargetMoney;
        GoldMinerEnter.Instance.Success();
        GoldMinerEnter.Instance.Close();
        // The game may have taken it along.
        if (this != null) Close();
    }

    public override void Close()
    {
        base.Close();
        lightTween.Stop();
    }
}
