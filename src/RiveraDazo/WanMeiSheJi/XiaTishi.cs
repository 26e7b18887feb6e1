namespace WanMeiSheJi;

/// <summary>A line of text below the board, where a level brings something new.</summary>
public class XiaTishi : Component
{
    const int LastOfFirst = 2, FirstGuard = 5;

    public Label tex;

    public override void Start()
    {
        int level = GameManager.Getinstance.leveNum;
        if (level <= LastOfFirst) tex.text = WanMeiSheJiEnter.Instance.tip;
        else if (level == FirstGuard) tex.text = WanMeiSheJiEnter.Instance.guardTip;
        else gameObject.SetActive(false);
    }
}
