/*
 * Shows a text for closeTime seconds. ShowTip sets the text and opens the window, OnPreOpen starts
 * the time at 0, and Update counts it up and closes.
 */
namespace StackLadderEnter;

/// <summary>A short message that goes by itself.</summary>
public class MsgTipWindow : BaseWindowWrapper<MsgTipWindow>
{
    public Label txtTitle => Util.GetChildControl<Label>(gameObject, "imgBG/txtTitle");
    public Button btnClose => Util.GetChildControl<Button>(gameObject, "btnClose");

    public float curTime, closeTime = 1.5f;

    public void ShowTip(string text)
    {
        Util.SetText(txtTitle, text);
        WindowMgr.Instance.OpenWindow<MsgTipWindow>();
    }

    protected override void OnPreOpen() => curTime = 0;
    protected override void InitMsg() => btnClose.onClick.AddListener(OnCloseClick);
    protected override void ClearMsg() => btnClose.onClick.RemoveListener(OnCloseClick);

    /// <summary>
    /// Moves the time to its end, so that the next Update closes the window the usual way.
    /// </summary>
    void OnCloseClick() => curTime = closeTime;

    public override void Update()
    {
        curTime += Clock.deltaTime;
        if (curTime < closeTime) return;
        curTime = 0;
        CloseWindow();
    }
}
