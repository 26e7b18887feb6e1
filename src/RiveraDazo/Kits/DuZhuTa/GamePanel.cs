/*
 * Fills the labels, wires the two buttons and hooks itself into the end callbacks of GameManager.
 * Init needs GameManager.instance to exist, and must run before ShowFail or HideFail: these are
 * static and reach the labels only through the two static fields that Init sets. A loss ends in
 * ShowEndImg(false) through failCallBack, a win in ShowEndImg(true) through cheer.
 */
namespace DuZhuTa;

/// <summary>Texts, buttons, and the pictures at the end.</summary>
public class GamePanel : Component
{
    static GameObject failTextObj, tipsTextObj;

    public Button btnRestart, btnBack, btnVirbrator;
    public Label txtLevel, txtTitle, txtFail;
    public Image btnImg, imgSuccess, imgFail;
    public Sprite vibratorOnSprite, vibratorOffSprite;

    public void Init(int levelId, Dictionary<string, Action> btnLable)
    {
        (failTextObj, tipsTextObj) = (txtFail.gameObject, txtTitle.gameObject);
        txtLevel.text = "";
        (txtTitle.text, txtFail.text) = GameManager.gameResKey == "DuZhuTa"
            ? (DuZhuTaEnter.Instance.strTitle, DuZhuTaEnter.Instance.strFail)
            : (DuZhuTaVexilEnter.Instance.strTitle, DuZhuTaVexilEnter.Instance.strFail);
        btnRestart.onClick.AddListener(btnLable["Reset"]);
        btnBack.onClick.AddListener(btnLable["Close"]);
        // Called in this order: the entry's Fail, the hiding of the buttons, the picture. The win
        // below gets no picture here, as GameManager hands cheer to Catch for that.
        GameManager.instance.failCallBack += btnLable["Fail"] + SetHide + (() => ShowEndImg(false));
        GameManager.instance.successCallBack += btnLable["Success"] + SetHide;
        GameManager.instance.cheer = () => ShowEndImg(true);
    }

    public void SetHide()
    {
        GetComponentInParent<CanvasRaycaster>().enabled = false;
        btnRestart.gameObject.SetActive(false);
        btnBack.gameObject.SetActive(false);
    }

    public static void ShowFail()
    {
        failTextObj.SetActive(true);
        tipsTextObj.SetActive(false);
    }

    public static void HideFail() => failTextObj.SetActive(false);

    public void ShowEndImg(bool isSuccess)
    {
        if (isSuccess) tipsTextObj.SetActive(false);
        else ShowFail();
        Image image = isSuccess ? imgSuccess : imgFail;
        image.gameObject.SetActive(true);
        // Waits half a second, then takes one second to reach full opacity.
        image.TweenAlpha(1, 1).Delay(0.5f);
    }

    public void UpdateInfo(bool isVibratorEnable) => btnImg.sprite = isVibratorEnable ? vibratorOnSprite : vibratorOffSprite;
}
