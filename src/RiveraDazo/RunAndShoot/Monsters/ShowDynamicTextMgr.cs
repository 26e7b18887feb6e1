namespace RunAndShootEnter;

/// <summary>Numbers and notes that rise from the road.</summary>
public class ShowDynamicTextMgr : Component
{
    public static ShowDynamicTextMgr Instance;

    public override void Awake() => Instance = this;

    public void ShowCutHp(int num, Transform tf) { }
    public void ShowCombo(int num) { }
    public void ShowCoinEffect(Transform tf) { }
    public void ShowEatCoinEffect(Transform tf) { }
    public void ShowHintText(string text) { }
    public void ShowCutPowHint() { }
    public void ShowRankHint(string str) { }
}
