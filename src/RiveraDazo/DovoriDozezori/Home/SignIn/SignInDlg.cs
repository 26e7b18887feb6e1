/*
 * Shows a row for each day and hands out today's present once. OnShow builds the rows at the first
 * opening and refreshes them at each one; a button or a finished film leads to Take, which marks
 * the day, redraws its row and lets the row give the reward. The row then closes the dialog
 * through Hide. What was taken is kept in AppData, by the same index as the rows.
 */
namespace DovoriDozezoriEnter;

/// <summary>A present a day.</summary>
public class SignInDlg : BaseDlg
{
    public static SignInDlg instance;

    /// <summary>The first row, which the others copy.</summary>
    public SignInItem signInItem;
    public GameObject itemParent;
    [NotStored] public List<SignInItem> signInItemList = new();
    public Vector3 veStart = Vector3.one;
    public Rotation quStart = Rotation.identity;
    public GameObject getBtn, getBtnOk, adGetBtn, adGetBtnOk;
    public ClipPlayer anim;

    static AppData data => AppData.instance;

    public override void Awake() => instance = this;

    public override void OnShow(object obj)
    {
        SDKControl.Instance.Count("6", "event_2", ("event_2", "1"));
        SignInConfig table = ConfigManager.instance.SignInConfig;
        // The rows outlive a closing, so a second opening only runs Init on them again.
        if (signInItemList.Count == 0)
            for (int i = 0; i < table.infos.Count; i++)
            {
                GameObject row = Copy(signInItem.gameObject, itemParent.transform);
                row.SetActive(true);
                row.transform.localScale = veStart;
                row.transform.localRotation = quStart;
                signInItemList.Add(row.GetComponent<SignInItem>());
            }
        foreach ((int i, SignInItem row) in signInItemList.Index()) row.Init(i, table);
        ShowButtons(data.dayHaveOk[data.yesDay]);
        base.OnShow(obj);
    }

    /// <summary>
    /// On day 3 of the first round, not yet taken, the plain button is live and the film's is not.
    /// Once maxBool is set that day gives money, and both are live.
    /// </summary>
    void ShowButtons(bool isTaken)
    {
        getBtn.SetActive(!isTaken);
        getBtnOk.SetActive(isTaken);
        // These days give no money: there is nothing to double.
        bool isPlain = isTaken || data.yesDay is 1 or 3 or 5 && !data.maxBool;
        adGetBtn.SetActive(!isPlain);
        adGetBtnOk.SetActive(isPlain);
    }

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        // Buttons are told apart by their object names, so renaming one in the scene makes it do
        // nothing here.
        if (button.name == "GetBtn") Take(false);
        else if (button.name == "AdGetBtn") SDKControl.Instance.ShowFilm("signInAD", AdBack);
        else if (button.name == "ClostBtn") Hide(null);
    }

    public void AdBack(bool success)
    {
        // A film that did not succeed leaves the day untaken, and the buttons stay as they were.
        if (success) Take(true);
    }

    void Take(bool doubled)
    {
        // Counted from 0, which is why the statistics get one more.
        int today = data.yesDay;
        // A second touch while the dialog leaves takes nothing.
        if (data.dayHaveOk[today]) return;
        SDKControl.Instance.Count("5", "signIn", ("signInDay", today + 1));
        // Must come before Init, which reads this mark to show the tick and hide the stars. Init
        // also sets the row's sum afresh, so that doubling starts from the plain one.
        data.dayHaveOk[today] = true;
        signInItemList[today].Init(today, ConfigManager.instance.SignInConfig);
        signInItemList[today].Reward(doubled);
        ShowButtons(true);
    }

    /// <summary>
    /// The callback runs before HideDlg, once the leaving clip calls back.
    /// </summary>
    public void Hide(Action then) => Leave(anim, () =>
    {
        then?.Invoke();
        UIManager.instance.HideDlg<SignInDlg>(false);
    });
}
