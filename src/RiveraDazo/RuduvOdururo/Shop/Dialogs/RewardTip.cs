namespace RuduvOdururoEnter;

/// <summary>Announces a prize and pays it when it is closed.</summary>
public class RewardTip : BaseDlg
{
    public static RewardTip Instance;

    public TurntTipInfo turntTipInfo;

    public override void Awake() => Instance = this;

    public void Show(int showIndex, string text, int aixin, double zuanshi, double coin, bool isTable, Action ac) { }
}
