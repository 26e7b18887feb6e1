namespace NumberDuelEnter;

/// <summary>While the duel goes on: all of it takes swipes.</summary>
public class BattleWindow : BaseWindowWrapper<BattleWindow>
{
    // Asked for before the window wakes for the first time.
    Button btnClose => Util.GetChildControl<Button>(gameObject, "btnClose");

    protected override void InitMsg() => btnClose.onClick.AddListener(OnBtnCloseClick);
    protected override void ClearMsg() => btnClose.onClick.RemoveListener(OnBtnCloseClick);

    /// <summary>Whoever is already on the stairs has won, and only cuts them short.</summary>
    void OnBtnCloseClick()
    {
        if (NumberDuelEnter.Instance.isWon) NumberDuelEnter.Instance.Finish();
        else NumberDuelEnter.Instance.Fail();
    }
}
