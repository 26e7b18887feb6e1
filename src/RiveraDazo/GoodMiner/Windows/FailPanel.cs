namespace GoodMiner;

/// <summary>The level is lost.</summary>
public class FailPanel : UIMonoBehaviour
{
    /// <summary>(The name is fixed.)</summary>
    public Button TryAnginBtn;

    public override void Init(object param)
    {
        base.Init(param);
        GI.Data.CurState = CurState.End;
        TryAnginBtn.onClick.AddListener(OnClickTryAnginBtn);
    }

    void OnClickTryAnginBtn()
    {
        // Once: while the panel fades, it can still be touched.
        TryAnginBtn.onClick.RemoveListener(OnClickTryAnginBtn);
        Close();
        GoldMinerEnter.Instance.Fail();
        GoldMinerEnter.Instance.Close();
    }
}
