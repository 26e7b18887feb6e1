/*
 * Adds a key whenever it is enabled and draws the three places for keys. Below three it shows the
 * buttons to continue and for a film; with three, only the one that leads to the boxes. Refresh
 * itself adds the key, so calling it for a mere redraw would give another.
 */
namespace RunAndShootEnter;

/// <summary>Gives a key each time it is shown; three open the loot. (The name is fixed.)</summary>
public class SecendPanel : Component
{
    const int Keys = 3;

    public static string BRIGHTCOLOR = "#4BA2E5", DARKCOLOR = "#56617E";

    /// <summary>The dialog around it.</summary>
    public AbstractUIWindow _dlg;
    public Image[] keyGoArray;
    public GameObject[] pointGoArray;
    public GameObject continueBtn, vedioBtn, goLootBtn;

    /// <summary>A key, and an empty place.</summary>
    public Sprite[] keySprite;

    public override void OnEnable() => Refresh();

    public void Refresh()
    {
        CurrencyMgr.Instance.AddCurrency(CurrencyType.Key, 1);
        // Capped, as there are only three places: 5 keys count as 3, and the test for exactly
        // three below still holds.
        int keys = Math.Min(CurrencyMgr.Instance.GetKey, Keys);
        for (int i = 0; i < Keys; i++)
        {
            keyGoArray[i].gameObject.SetActive(true);
            // With 2 keys the first two places get sprite 0 and the third gets sprite 1.
            keyGoArray[i].sprite = keySprite[i < keys ? 0 : 1];
            pointGoArray[i].SetActive(i < keys);
            // The newest one pulses.
            keyGoArray[i].GetComponent<ClipPlayer>().enabled = pointGoArray[i].GetComponent<ClipPlayer>().enabled = i == keys - 1;
        }
        continueBtn.SetActive(keys < Keys);
        vedioBtn.SetActive(keys < Keys);
        goLootBtn.SetActive(keys == Keys);
    }

    public Color SetIconColor(string colorStr) => Color.TryParse(colorStr, out Color color) ? color : Color.white;

    public void Btn_OnOpenBoxDlgClick()
    {
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        UIMgr.Instance.ShowDlg(UIDlgId.BoxDlg);
        gameObject.SetActive(false);
        _dlg.Hide();
    }

    public void Btn_OnVedioGetKeyClick()
    {
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        Log.Info("获取一把钥匙.............");
    }
}
