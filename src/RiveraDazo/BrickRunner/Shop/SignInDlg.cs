namespace BrickRunnerEnter;

/// <summary>A present a day.</summary>
public class SignInDlg : BaseDlg
{
    /// <summary>Copied for each day.</summary>
    public GameObject signInItem;
    public Transform itemParent;
    public ClipPlayer anim;

    /// <summary>What takes the present, alone and for an advert, and what is seen in their place afterwards.</summary>
    public GameObject getBtn, getBtnOk, adGetBtn, adGetBtnOk;
    [NotStored] public List<SignInItem> signInItemList = new();
    [NotStored] public GameObject _obj;
    public Vector3 veStart = Vector3.one;
    public Rotation quStart = Rotation.identity;

    static AppData data => AppData.instance;
    static SignInConfig table => ConfigManager.instance.SignInConfig;

    public override void OnShow(object param)
    {
        for (int i = signInItemList.Count; i < table.infos.Count; i++)
        {
            _obj = Copy(signInItem, itemParent);
            _obj.SetActive(true);
            _obj.transform.localScale = veStart;
            _obj.transform.localRotation = quStart;
            signInItemList.Add(_obj.GetComponent<SignInItem>());
        }
        // Before they are filled: their stars play only where they are seen.
        base.OnShow(param);
        for (int i = 0; i < signInItemList.Count; i++) signInItemList[i].Init(i, table);
        ShowButtons(data.dayHaveOk[data.yesDay]);
    }

    void ShowButtons(bool isTaken)
    {
        // Kept: the second day has nothing to double.
        bool isPlain = isTaken || data.yesDay == 1;
        getBtn.SetActive(!isTaken);
        getBtnOk.SetActive(isTaken);
        adGetBtn.SetActive(!isPlain);
        adGetBtnOk.SetActive(isPlain);
    }

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        if (button.name == "ClostBtn") Leave(anim, () => UIManager.instance.HideDlg<SignInDlg>(false));
        else if (button.name == "GetBtn") Take(false);
    }

    /// <param name="success">The advert was seen to its end.</param>
    public void AdBack(bool success)
    {
        if (success) Take(true);
    }

    void Take(bool isDouble)
    {
        int today = data.yesDay;
        // A second touch while the dialog leaves takes nothing.
        if (data.dayHaveOk[today]) return;
        data.dayHaveOk[today] = true;
        signInItemList[today].Init(today, table);
        signInItemList[today].Reward(isDouble);
        ShowButtons(true);
    }
}
