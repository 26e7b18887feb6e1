/*
 * Draws one day of the sign-in dialog and hands out its present. SignInDlg calls Init for each day
 * when it opens, and again for today once the day is marked as taken; only then does it call
 * Reward. Reward relies on the type, the number and the icon's place that Init has left.
 */
namespace BrickRunnerEnter;

/// <summary>A day, and what it gives.</summary>
public class SignInItem : Component
{
    const int Skin = 1, Coins = 10;

    /// <summary>Grows and rises for today.</summary>
    public Transform center;

    /// <summary>The second one marks today.</summary>
    public List<GameObject> bgList = new();
    public Image icon;

    /// <summary>Coins of the first day, a skin, coins of the third day.</summary>
    public List<Sprite> iconSpriteLsit = new();
    public Label dayText, nameText, moneyNum;
    public GameObject moneyObj, playerObj;

    /// <summary>It was taken.</summary>
    public GameObject okObj;
    public ParticleSystem starsObj;
    [NotStored] public int id, type, num;
    public Vector3 ve0 = Vector3.zero, ve10 = new(0, 10, 0), ve1 = Vector3.one, ve1_1 = new(1.1f, 1.1f, 1.1f);

    public void Init(int id, SignInConfig table)
    {
        AppData data = AppData.instance;
        this.id = id;
        // The same id is the table's row, the place in dayHaveOk and what yesDay is compared with,
        // so all of them must number the days alike, from 0.
        SignInInfo row = table.GetInfo(id);
        (type, num) = (row.type, row.num);
        (nameText.text, dayText.text) = data.languageType == Enums.LanguageType.Chinese ? (row.nameChinese, row.dayChinese) : (row.nameEnglish, row.dayEnglish);
        playerObj.SetActive(type == Skin);
        moneyObj.SetActive(type != Skin);
        if (type == Skin)
        {
            icon.sprite = iconSpriteLsit[1];
            icon.transform.localPosition = new Vector3(0, -24, 0);
        }
        else
        {
            // Only these two coin days have a picture in the list; other coin days keep the one
            // they were copied with.
            if (id is 0 or 2) icon.sprite = iconSpriteLsit[id];
            moneyNum.text = "+" + num;
        }
        // After the sprite is chosen, as the size is taken from it.
        icon.SetNativeSize();
        // Today's mark stays when the present is taken, but only an untaken today is raised. If
        // yesDay is 2, an untaken day 1 gets neither.
        bool isToday = id == data.yesDay, isTaken = data.dayHaveOk[id], waits = isToday && !isTaken;
        bgList[1].SetActive(isToday);
        okObj.SetActive(isTaken);
        center.localPosition = waits ? ve10 : ve0;
        center.localScale = waits ? ve1_1 : ve1;
        starsObj.gameObject.SetActive(waits);
        if (waits) starsObj.Play();
    }

    /// <param name="isDouble">Coins, for an advert.</param>
    public void Reward(bool isDouble)
    {
        starsObj.gameObject.SetActive(false);
        if (type == Skin)
        {
            // Kept: nobody says which skin it is.
            UIManager.instance.LoadIngAnimBack("LoadIngIn", () => UIManager.instance.LoadIngAnimBack("LoadIngOut", null, false), true);
            return;
        }
        // Changes the field itself: 50 becomes 100, and a further double without Init would make
        // 200.
        if (isDouble) num *= 2;
        // No balance is changed in this method; num goes to the pool along with the effect, and
        // Coins is 10 whatever num is.
        EfPool.instance.CreateUI(3, icon.transform.position, TopMoney.instance.moneyIcon, Coins, num, null);
    }
}
