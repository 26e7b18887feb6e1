using System.Globalization;
using TinyStaticData;
using vusk.MiniGameBase;

namespace WexloUrgentPursuit;

public class GamePanel : MonoSingleton<GamePanel>
{
    public Label txtLevel, txtTitle;

    /// <summary>Of the police: as usual, chosen, kept by a red light, and fooled.</summary>
    public Sprite[] sprites = [];

    /// <summary>A light that is out, for each part of the town.</summary>
    public Sprite[] lightSprites = [];
    public GameObject failTip;

    public override void Start()
    {
        txtLevel.text = TinyLang.Get(30810002) + LevelController.Instance.CurrentLevelNum.ToString(CultureInfo.InvariantCulture);
        txtTitle.text = TinyLang.Get(30810001);
        // What is new is said from the start. The texts of the explanations stand in pairs.
        if (Guide.Instance != null && Guide.Instance.id is >= 2 and <= 5) txtTitle.text += "\n<size=36>" + TinyLang.Get(30810001 + Guide.Instance.id * 2) + "</size>";
    }

    internal void ShowLoss()
    {
        txtTitle.text = TinyLang.Get(30810015);
        txtTitle.color = Palette.Get("red-dark");
    }

    public void ShowFailTip()
    {
        failTip.GetComponentInChildren<Label>(true).text = TinyLang.Get(30810015);
        failTip.SetActive(true);
    }
}
