/*
 * Fills the dialog with nine new boxes each time it is enabled. It takes the best gold from the
 * level, draws a place and an award, and tells BoxDlg what to show above. The drawn place gets
 * that award and the others get plain gold, whose amount BoxItem draws only when it is opened.
 */
namespace RunAndShootEnter;

/// <summary>Lays out the nine boxes, and draws the best award and its place.</summary>
public class BoxGroup : Component
{
    const int Boxes = 9;

    public GameObject itemGo;
    public BoxDlg _boxDlg;
    public int heightestGoldAward = 500;
    public List<GameObject> itemList;
    int _awardType = (int)AwardType.Gold, indexId = 1;

    static int gold => Launch.Instance.ScriptableObjectAssetsCtr.stageConfig.GetInfo(GameMgr.Instance.CurLevel).nineBoxGoldNumber;

    public override void OnEnable()
    {
        // Has to precede CreateBoxItem, which passes it to the dialog. If the level says 100, the
        // best box holds 300 and the others about 75 to 125.
        heightestGoldAward = 3 * gold;
        CreateBoxItem();
    }

    public override void Update()
    {
        if (Input.GetKeyDown(Key.K)) CurrencyMgr.Instance.AddCurrency(CurrencyType.Key, 9);
    }

    public void CreateBoxItem()
    {
        foreach (GameObject old in itemList ??= new()) Destroy(old);
        itemList.Clear();
        int best = Chance.Range(0, Boxes);
        // Sets _awardType as well as indexId; the loop needs both for the best box.
        SetAwardType(ref indexId);
        for (int i = 0; i < Boxes; i++)
        {
            GameObject box = Copy(itemGo, transform);
            (box.transform.localScale, box.transform.localRotation) = (Vector3.one, Rotation.identity);
            var item = box.GetComponent<BoxItem>();
            (item._boxGroup, item._boxDlg) = (this, _boxDlg);
            if (i == best) item.InitData(true, _awardType, indexId);
            else item.InitData(false, (int)AwardType.Gold, 1);
            box.SetActive(true);
            itemList.Add(box);
        }
    }

    public void SetAwardType(ref int skinIndex)
    {
        skinIndex = 1;
        List<int> bodies = SkinMgr.Instance.GetNotUnlockPlayMode(SkinBaseItem.GetSkinType.Box), trails = SkinMgr.Instance.GetNotUnlockTrailing(SkinBaseItem.GetSkinType.Box);
        // With both kinds left, 71 to 99 is a body, 21 to 70 a trail and 0 to 20 gold. With one
        // kind left, it needs 81 to 99, and all else is gold.
        AwardType type = Draw(bodies.Count > 0, trails.Count > 0, Chance.Range(0, 100));
        // Draw names a kind only where its list has entries, so neither pick meets an empty list.
        if (type == AwardType.PlayMode) skinIndex = bodies[Chance.Range(0, bodies.Count)];
        else if (type == AwardType.Trailing) skinIndex = trails[Chance.Range(0, trails.Count)];
        _awardType = (int)type;
        _boxDlg.HeightestAwardCtr(skinIndex, _awardType, heightestGoldAward);
    }

    /// <param name="chance">0 to 99.</param>
    static AwardType Draw(bool hasBodies, bool hasTrails, int chance) => (hasBodies, hasTrails) switch
    {
        (true, true) => chance > 70 ? AwardType.PlayMode : chance > 20 ? AwardType.Trailing : AwardType.Gold,
        (true, false) when chance > 80 => AwardType.PlayMode,
        (false, true) when chance > 80 => AwardType.Trailing,
        _ => AwardType.Gold,
    };

    /// <summary>In a box without the best award: about what the level says.</summary>
    public static int DrawGold() => (int)Chance.Range(0.75f * gold, 1.25f * gold);
}
