/*
 * Shows how a run ended, with its coins and their multiplier. InitCtrl finds the parts and has to
 * run first; OnPreOpen then fills them from BattleCtrl, so the result must stand there before the
 * window opens. InitMsg and ClearMsg hook and unhook the two buttons as a pair.
 */
namespace StackLadderEnter;

public class End_StackRoller : EndPanel
{
    public Label txtTitle, txtRewardMul, txtCoin;
    public GameObject win, lose;
    public Button btnRestart, btnNext;
    public UIAnim uiAnim;

    public override void InitCtrl()
    {
        txtTitle = Util.GetChildControl<Label>(gameObject, "txtTitle");
        (win, lose) = (transform.Find("Root/win").gameObject, transform.Find("Root/lose").gameObject);
        btnRestart = Util.GetChildControl<Button>(gameObject, "Root/lose/btnRestart");
        btnNext = Util.GetChildControl<Button>(gameObject, "Root/win/btnNext");
        txtRewardMul = Util.GetChildControl<Label>(gameObject, "Root/win/txtRewardMul");
        txtCoin = Util.GetChildControl<Label>(gameObject, "Root/win/coin/Text");
        uiAnim = Util.GetChildControl<UIAnim>(gameObject, "Root");
        // The restart button grows in after 2 seconds when adEnable is set, otherwise after half a
        // second. If the list has no entry for it, nothing changes.
        if (uiAnim.dataList.Find(d => d.prefab == btnRestart.transform) is { } entry) entry.time = BattleCtrl.Instance.adEnable ? 2 : 0.5f;
    }

    public override void OnPreOpen() => RefreshUI();

    public void RefreshUI()
    {
        BattleCtrl run = BattleCtrl.Instance;
        Util.SetText(txtTitle, run.battleSuccess ? "Mission Complete" : "Mission Fail");
        win.SetActive(run.battleSuccess);
        lose.SetActive(!run.battleSuccess);
        btnNext.gameObject.SetActive(run.battleSuccess);
        txtRewardMul.text = run.rewardMul + "x";
        // The label's parent is switched, so the whole coin row goes when the run brought nothing.
        txtCoin.transform.parent.gameObject.SetActive(run.getCoin > 0);
        // The total is already multiplied: 20 coins at a rewardMul of 3 show "3x" and "60".
        txtCoin.text = (run.rewardMul * run.getCoin).ToString();
    }

    public override void InitMsg()
    {
        btnRestart.onClick.AddListener(OnBtnRestartClick);
        btnNext.onClick.AddListener(OnBtnNextClick);
    }

    public override void ClearMsg()
    {
        btnRestart.onClick.RemoveListener(OnBtnRestartClick);
        btnNext.onClick.RemoveListener(OnBtnNextClick);
    }

    public void OnBtnRestartClick() => SoundMgr.Instance.PlaySound("click");

    public void OnBtnNextClick()
    {
        SoundMgr.Instance.PlaySound("click");
        BattleCtrl.Instance.Restart();
    }
}
