/*
 * Shows how a fight ended and lets the player go on. InitCtrl looks the controls up by path,
 * SetData then fills them from one flag, and InitMsg and ClearMsg attach and detach the button's
 * handler, which only sends RestartGame, whether won or lost.
 */
namespace DrawPunchEnter;

/// <summary>How the fight ended.</summary>
public class GameOverWindow : BaseWindowWrapper<GameOverWindow>
{
    Button btnNext;
    Label txtDes, txtNextDes;
    Image imgFace;

    protected override void InitCtrl()
    {
        btnNext = Util.GetChildControl<Button>(gameObject, "Root/btnNext");
        txtDes = Util.GetChildControl<Label>(gameObject, "Root/title/txtDes");
        txtNextDes = Util.GetChildControl<Label>(gameObject, "Root/btnNext/txtNext");
        imgFace = Util.GetChildControl<Image>(gameObject, "Root/imgFace");
    }

    /// <summary>
    /// Writes to the controls that InitCtrl finds, so it can run only after it.
    /// </summary>
    public void SetData(bool isSuccess)
    {
        DrawPunchEnter game = DrawPunchEnter.Instance;
        txtDes.text = isSuccess ? game.win : game.loss;
        ToolMgr.Instance.SetSprite(imgFace, isSuccess ? "Success" : "Lose", "UI", false);
        txtNextDes.text = isSuccess ? game.next : game.again;
    }

    protected override void InitMsg() => btnNext.onClick.AddListener(OnBtnReStartClick);
    protected override void ClearMsg() => btnNext.onClick.RemoveListener(OnBtnReStartClick);

    void OnBtnReStartClick() => Send.SendMsg(SendType.RestartGame);
}
