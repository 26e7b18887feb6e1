using System.Globalization;
using TinyStaticData;
using vusk.MiniGameBase;

namespace WexloUrgentPursuit;

public class GamePanel : MonoSingleton<GamePanel>
{
    public Label txtLevel, txtTitle, txtFail;

    /// <summary>Of the police: as usual, chosen, kept by a red light, and fooled.</summary>
    public Sprite[] sprites = [];

    /// <summary>A light that is out, for each part of the town.</summary>
    public Sprite[] lightSprites = [];
    public GameObject failTip;

    public override void Start()
    {
        txtLevel.text = TinyLang.Get(30810002) + LevelController.Instance.CurrentLevelNum.ToString(CultureInfo.InvariantCulture);
        txtTitle.text = TinyLang.Get(30810001);
    }

    internal void ShowWin()
    {
        txtTitle.gameObject.SetActive(false);
        GameManager.Instance.FX_Success.SetActive(true);
    }

    internal void ShowLoss()
    {
        txtTitle.gameObject.SetActive(false);
        txtFail.text = TinyLang.Get(30810015);
        txtFail.gameObject.SetActive(true);
    }

    public void ShowFailTip() => failTip.SetActive(true);
}
