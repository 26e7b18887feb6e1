namespace RuduvOdururoEnter;

/// <summary>The hero in the viewers at home, with the gun and the clothes that he will wear on the road.</summary>
public class ShowPlayer : MonoSingleton<ShowPlayer>
{
    public SkinnedMeshRenderer mesh;
    public Material niuzai, skin1Material, feixingyuan, normal;
    public SkinnedMeshRenderer yuhangyuan, skin3Suit, niuzaiMaozi, skin1Hat, feixingyuanMaozi, baijinnan, mianjunan, sunwukong, mianju, zhutou, jiangshi;

    /// <summary>One for each gun.</summary>
    public List<GameObject> gun_L = new();
    public Transform gunParTrs;
    Transform gunTrs;
    public int experienceID;

    /// <summary>He himself, and the guns that are shown after a merge.</summary>
    public GameObject mainObj, mergeObj;
    public List<GameObject> mergeGunList = new();

    public override void Awake()
    {
        base.Awake();
        gunTrs = gunParTrs.GetChild(0);
        Outfit.Collect(gunParTrs, LayerId.UIPlayer, gun_L);
    }

    public override void Start()
    {
        SelectTank(AppData.Instance.curTank);
        CheckCloth(AppData.Instance.skinID, false);
    }

    /// <param name="id">From 1.</param>
    public void SelectTank(int id) => Show(id, isMerge: false);

    public void SelectMergeGun(int id)
    {
        Show(id, isMerge: true);
        Outfit.Hold(mergeGunList, id);
    }

    void Show(int id, bool isMerge)
    {
        mainObj.SetActive(!isMerge);
        mergeObj.SetActive(isMerge);
        GunStand.Show(gun_L, id);
    }

    public void Hide() => Outfit.Hold(gun_L, 0);

    public int Experience() => experienceID;

    /// <param name="isChange">Not used.</param>
    public void CheckCloth(int index, bool isChange) =>
        Outfit.Wear(index, mesh, [normal, skin1Material, feixingyuan, niuzai], [baijinnan, skin1Hat, feixingyuanMaozi, skin3Suit, niuzaiMaozi, yuhangyuan, mianjunan, sunwukong, mianju, zhutou, jiangshi]);
}
