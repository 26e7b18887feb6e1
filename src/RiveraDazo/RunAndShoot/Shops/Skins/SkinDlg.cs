namespace RunAndShootEnter;

/// <summary>The shop of bodies and trails.</summary>
public class SkinDlg : Component
{
    public SkinTotalGroup _skinTotalGroup;

    /// <summary>Tabs, each with a sign as its first child. A tab's number is that of its kind, less one.</summary>
    public GameObject[] skinBtns;
    public Label goldText;

    /// <summary>The sign of the chosen tab; other tabs; the chosen tab, and the signs of the others.</summary>
    public Color[] iconColor;

    static void Click() => SoundSys.Instance.PlaySoundByType(SoundType.Button);

    public override void OnEnable()
    {
        Refresh();
        UIShowModeSys.Instance.SetSkinMode();
        Choose(0);
    }

    public void Refresh() => goldText.text = Common.ConvertIntToString(CurrencyMgr.Instance.GetGold);

    public void Btn_OnChangePanelClick(int id)
    {
        Click();
        _skinTotalGroup.ChangeSkinType((SkinBaseItem.SkinType)id);
        Choose(id - 1);
    }

    void Choose(int tab)
    {
        for (int i = 0; i < skinBtns.Length; i++)
        {
            skinBtns[i].GetComponent<Image>().color = iconColor[i == tab ? 2 : 1];
            skinBtns[i].transform.GetChild(0).GetComponent<Graphic>().color = iconColor[i == tab ? 0 : 2];
        }
    }

    public void GoBackClick()
    {
        Click();
        gameObject.SetActive(false);
    }
}
