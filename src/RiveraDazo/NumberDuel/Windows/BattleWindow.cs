namespace NumberDuelEnter;

/// <summary>While the duel goes on: all of it takes swipes.</summary>
public class BattleWindow : BaseWindowWrapper<BattleWindow>
{
    // Asked for before the window wakes for the first time.
    Button btnClose => Util.GetChildControl<Button>(gameObject, "btnClose");

    protected override void InitMsg() => btnClose.onClick.AddListener(OnBtnCloseClick);
    protected override void ClearMsg() => btnClose.onClick.RemoveListener(OnBtnCloseClick);

    void OnBtnCloseClick() => NumberDuelEnter.Instance.Fail();
}
