/*
 * Serves both kinds of question with one set of controls: Show switches between the lone OK button
 * and the pair. A click stores its word in Result and closes the box, and AlertManager compares
 * that word to choose a callback.
 */
namespace GoodMiner;

/// <summary>A question with one button, or with two.</summary>
public class AlertOK : UIMonoBehaviour
{
    internal const string OK = "OK", Cancel = "Cancel";

    public GameObject titleBG;
    public Label titleText, messageText, okBtnText, ok1BtnText, cancelBtnText;

    /// <summary>Alone.</summary>
    public Button okBtn;

    /// <summary>Side by side.</summary>
    public Button okBtn1, cancelBtn;

    public override void Awake()
    {
        okBtn.onClick.AddListener(() => CloseWith(OK));
        // Gives the same word as the lone button, so callers need not know which one was shown.
        okBtn1.onClick.AddListener(() => CloseWith(OK));
        cancelBtn.onClick.AddListener(() => CloseWith(Cancel));
    }

    void CloseWith(string result)
    {
        // The first answer counts: while the box fades, it can still be touched.
        if (Result is not null) return;
        Result = result;
        Close();
    }

    public void ShowAlertOK(string message) => Show(message, two: false);
    public void ShowAlertAndCancel(string message) => Show(message, two: true);

    void Show(string message, bool two)
    {
        // All three are set each time, so a box can change from one kind to the other.
        okBtn.gameObject.SetActive(!two);
        okBtn1.gameObject.SetActive(two);
        cancelBtn.gameObject.SetActive(two);
        messageText.text = message;
    }

    public void IsShowTitle(bool isShow) => titleBG.SetActive(isShow);
    public void SetTitleText(string titleStr) => titleText.text = titleStr;
    /// <summary>
    /// Both OK buttons get the text, so it may be set before or after Show.
    /// </summary>
    public void SetOKBtnTitle(string titleStr) => okBtnText.text = ok1BtnText.text = titleStr;
    public void SetCancelBtnTitle(string titleStr) => cancelBtnText.text = titleStr;
}
