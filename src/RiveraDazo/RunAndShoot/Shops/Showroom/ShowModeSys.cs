/*
 * Fills the stands from the body and gun tables and dresses one hero in what SkinMgr says is worn.
 * Awake fetches the tables, then Start sets up the stands and dresses the hero through
 * SetSinComponent. Guns and trails hang on the palms of avatarContor, so a body has to be there
 * before either is changed. The stands and the prize are handled apart from the hero.
 */
namespace RunAndShootEnter;

/// <summary>A hall with all bodies and guns on stands, the hero as he is dressed, and a place for a prize.</summary>
public class ShowModeSys : Component
{
    public static ShowModeSys Instance;

    public GameObject parentTrans;
    public GameObject[] transformArray;
    public GameObject mainModeTras, lootParentTrans;
    GameObject lootPlayerMode;
    GunListConfig _gunListConfig;
    PlayerModeListConfig _playerModeListConfig;

    /// <summary>On the stands, in their order.</summary>
    public List<GameObject> playmodeList, gunList;
    GameObject playerMode, gunModeL, gunModeR, trail_L, trail_R;
    AvatarControl avatarContor;

    static SkinMgr skins => SkinMgr.Instance;

    public override void Awake()
    {
        Instance = this;
        ScriptableObjectAssetsCtr tables = Launch.Instance.ScriptableObjectAssetsCtr;
        (_gunListConfig, _playerModeListConfig) = (tables._gunListConfig, tables._playerModeListConfig);
    }

    public override void Start()
    {
        (playmodeList, gunList) = (new(), new());
        // One index serves stands, bodies and guns, so both tables need at least as many entries
        // as transformArray.
        for (int i = 0; i < transformArray.Length; i++)
        {
            Vector3 stand = transformArray[i].transform.position;
            playmodeList.Add(InstantiateGo(_playerModeListConfig.modeList[i], stand));
            GameObject gun = InstantiateGo(_gunListConfig.modeList_Gun[i], stand + Vector3.up);
            gun.AddComponent<GunMoveAni>();
            gunList.Add(gun);
        }
        // It puts on guns and trails, too.
        SetSinComponent(SkinBaseItem.SkinType.PlayBody, skins.GetPlayerModeIndex);
    }

    public GameObject InstantiateGo(GameObject template, Vector3 pos)
    {
        // The copy is switched on below, so a template that is kept inactive still shows on its
        // stand.
        GameObject one = Copy(template, pos, Rotation.identity, parentTrans.transform);
        one.transform.localScale = Vector3.one;
        one.SetActive(true);
        return one;
    }

    // Kept: what he wears counts, whatever number is given.
    public void SetSinComponent(SkinBaseItem.SkinType skinType, int index)
    {
        if (skinType == SkinBaseItem.SkinType.PlayBody) SetPlayerModeComponent(index);
        else if (skinType == SkinBaseItem.SkinType.Gun) SetGunModeComponent(index);
        else if (skinType == SkinBaseItem.SkinType.Trailing) SetTrailComponent(index);
        // This plays for each kind, on the avatar that the body branch sets; the first call must
        // therefore be for PlayBody, as in Start.
        avatarContor.PlayAnimation_ChangingRole("ChangingRole");
    }

    public void SetPlayerModeComponent(int index)
    {
        // The order matters: the new body gives avatarContor, and guns and trails are then hung on
        // its palms. Otherwise they would go to the body that was just destroyed.
        Exhibit.Put(ref playerMode, Exhibit.Body(skins.GetPlayerModeIndex), mainModeTras.transform);
        avatarContor = playerMode.GetComponent<AvatarControl>();
        SetGunModeComponent(index);
        SetTrailComponent(index);
    }

    public void SetGunModeComponent(int index)
    {
        Exhibit.Guns(ref gunModeL, ref gunModeR, skins.GetGunModeIndex, avatarContor);
        // Put sets the position to zero, so the shift has to come after Guns.
        gunModeL.transform.localPosition = new Vector3(0.14f, 0.124f, 0);
    }

    public void SetTrailComponent(int index) => Exhibit.Trails(ref trail_L, ref trail_R, skins.GetTrailIndex, avatarContor);

    public void ShowStandControl(SkinBaseItem.SkinType skinType)
    {
        // For trails neither test holds, and all stands are emptied.
        foreach (GameObject body in playmodeList) body.SetActive(skinType == SkinBaseItem.SkinType.PlayBody);
        foreach (GameObject gun in gunList) gun.SetActive(skinType == SkinBaseItem.SkinType.Gun);
        // Gun numbers start at 1 and the list at 0: gun 3 is gunList[2].
        ControlGunRotate(skins.GetCurSkinDataID.gunID - 1);
    }

    public void ControlGunRotate(int indexId)
    {
        // Each gun is told, so the one worn before shrinks back. A number outside the list leaves
        // none marked.
        for (int i = 0; i < gunList.Count; i++) gunList[i].GetComponent<GunMoveAni>().ChoseRotateMode(i == indexId);
    }

    public void CreateModeWithLoots(SkinBaseItem.SkinType skinType, int index)
    {
        bool isGun = skinType == SkinBaseItem.SkinType.Gun;
        // A trail gives null here, which removes the last prize and puts nothing in its place.
        Exhibit.Put(ref lootPlayerMode, isGun ? Exhibit.Gun(index) : skinType == SkinBaseItem.SkinType.PlayBody ? Exhibit.Body(index) : null, lootParentTrans.transform);
        if (lootPlayerMode == null) return;
        // Put has just reset turn, place and size, so the pose of the prize is set after it.
        lootPlayerMode.transform.localEulerAngles = new Vector3(isGun ? -90 : 0, 180, 0);
        if (isGun) (lootPlayerMode.transform.localPosition, lootPlayerMode.transform.localScale) = (new Vector3(-0.5f, 1, 0), Vector3.one * 3);
    }
}
