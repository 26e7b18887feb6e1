/*
 * Equips the hero from the saved choice in AppData. TakeGun picks the gun's record from the
 * config, copies its firing numbers into the hero's fields, then sets the muzzle and shows the
 * model in both hands. It runs in Init and again in SetOff, so a gun changed between the two still
 * counts. CheckCloth dresses him by skinID.
 */
namespace RuduvOdururoEnter;

// His clothes and guns.
public partial class Player
{
    public SkinnedMeshRenderer mesh;
    public Material niuzai, skin1Material, feixingyuan, normal;
    public SkinnedMeshRenderer yuhangyuan, skin3Suit, niuzaiMaozi, skin1Hat, feixingyuanMaozi, baijinnan, mianjunan, sunwukong, mianjun, zhutou, jiangshi;

    /// <summary>They play whatever he plays.</summary>
    public List<Animator> skinAnima = new();

    /// <summary>One model for each gun.</summary>
    public List<GameObject> gunList_L = new(), gunList_R = new();
    public Transform gunLeftParTrs, gunRightParTrs;

    /// <summary>Fills a list with the guns in a hand.</summary>
    /// <param name="obj">Kept; nothing uses it.</param>
    /// <param name="a">Their layer.</param>
    public void GetGun(List<GameObject> list, Transform child, GameObject obj, int a) => Outfit.Collect(child, a, list);

    void TakeGun()
    {
        // curTank counts from 1 and the config list from 0: gun 3 is infos[2].
        tempGunIndex = AppData.Instance.curTank - 1;
        gunInfo = ConfigManager.Instance.tankConfig.infos[tempGunIndex];
        (fanwei, danshu, cd) = (gunInfo.fanwei, gunInfo.danshu, gunInfo.cd);
        GameInfo._instance.isLvShoot = AppData.Instance.curTank >= road.gunLv;
        SetShootPos();
        CheckGun();
    }

    public void SetShootPos()
    {
        List<Vector3> places = Assets_GunConfig.Instance.list_ShootPos;
        // Guns beyond the list share its last muzzle place: with 5 places, gun 7 takes index 4.
        // The list needs at least one entry.
        shootPos.localPosition = places[Math.Min(AppData.Instance.curTank, places.Count) - 1];
    }

    public void CheckCloth() =>
        Outfit.Wear(AppData.Instance.skinID, mesh, [normal, skin1Material, feixingyuan, niuzai], [baijinnan, skin1Hat, feixingyuanMaozi, skin3Suit, niuzaiMaozi, yuhangyuan, mianjunan, sunwukong, mianjun, zhutou, jiangshi]);

    public void CheckGun()
    {
        Outfit.Hold(gunList_L, AppData.Instance.curTank);
        Outfit.Hold(gunList_R, AppData.Instance.curTank);
    }
}
