/*
 * Announces a level while the game stands still. OnShow reads the goal and the enemies from
 * ScenesInfo, halts hero and enemies and fills the rows; Update then counts frames, and when they
 * have run out the dialog leaves and sets both going again. The rows are ReadyItem objects that
 * fetch their icons through the static instance, so Awake has to run before they are filled.
 */
namespace DovoriDozezoriEnter;

/// <summary>Who waits on the board, for a few seconds before it begins.</summary>
public class ReadyDlg : BaseDlg
{
    const int Rows = 6;

    public static ReadyDlg instance;

    public ClipPlayer anim;

    /// <summary>By kinds of enemies.</summary>
    public List<Sprite> iconSprite = new();
    public Label lv, timeText;
    public Image gameType;

    /// <summary>For time, and for steps.</summary>
    public List<Sprite> gameTypeSprite = new();
    public int gameTypeId, timeNum;
    public List<int> aIEnemyIdListType = new(), aIEnemyIdListNum = new();

    /// <summary>Frames until it goes.</summary>
    public int showTime1 = 180, showTime2;
    [NotStored] public bool showBool = true;
    public GameObject itemParent, item;
    public Camera uiCamera;

    public override void Awake() => instance = this;

    public override void OnShow(object obj)
    {
        ScenesInfo scenes = ScenesInfo.instance;
        if (uiCamera != null) uiCamera.depth = 10;
        // The number serves twice: it picks the sprite, and it decides whether timeNum is the
        // steps or the time.
        gameTypeId = scenes.gameType == (int)GameType.steps ? 1 : 0;
        timeNum = gameTypeId == 1 ? scenes.steps : scenes.allTime;
        lv.text = (AppData.instance.languageType == LanguageType.English ? "Level:" : "关卡:") + AppData.instance.lv_Id;
        timeText.text = timeNum.ToString();
        gameType.sprite = gameTypeSprite[gameTypeId];
        gameType.SetNativeSize();
        // Two lists in step: enemies 2, 5, 2 become the kinds 2, 5 and the counts 2, 1.
        aIEnemyIdListType = scenes.aIEnemyIdList.Distinct().ToList();
        aIEnemyIdListNum = aIEnemyIdListType.Select(kind => scenes.aIEnemyIdList.Count(k => k == kind)).ToList();
        EnemyPool.instance.aiMoveBool = PlayerControl.instance.gameStart = false;
        base.OnShow(obj);
        // Both are reset so that the dialog can be shown again.
        showTime2 = 0;
        showBool = true;
        CreateItem();
    }

    public void CreateItem()
    {
        // Rows are copied up to six once and reused later. Those beyond the number of kinds are
        // hidden, not removed, because a later level may need them.
        Transform rows = itemParent.transform;
        while (rows.childCount < Rows) Copy(item, rows);
        for (int i = 0; i < rows.childCount; i++)
        {
            Transform row = rows.GetChild(i);
            row.gameObject.SetActive(i < aIEnemyIdListType.Count);
            if (i < aIEnemyIdListType.Count) row.GetComponent<ReadyItem>().Init(aIEnemyIdListType[i], aIEnemyIdListNum[i]);
        }
    }

    public override void Update() => ShowTime();

    public void ShowTime()
    {
        // With 180 the dialog starts to leave on the 180th update.
        if (!showBool || ++showTime2 < showTime1) return;
        // Dropped before leaving, or each further update would start the leaving again.
        showBool = false;
        Leave(anim, () =>
        {
            // Undoes the depth of 10 that OnShow gave the camera.
            if (uiCamera != null) uiCamera.depth = 2;
            EnemyPool.instance.aiMoveBool = PlayerControl.instance.gameStart = true;
            UIManager.instance.HideDlg<ReadyDlg>(false);
        });
    }
}
