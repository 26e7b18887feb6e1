/*
 * Swaps the hero's body for the one chosen in SkinMgr and hands its AvatarControl to
 * PlayerController. The swap runs on each enabling, on InitData and when a body skin is set. Awake
 * has to come first, as it fetches the list that GetMode searches. Guns and trails are not handled
 * here: their methods do nothing.
 */
namespace RunAndShootEnter;

/// <summary>Puts the body that he wears on the hero.</summary>
public class SkinSys : Component
{
    public static SkinSys Instance;

    public GameObject playerMode;
    public AvatarControl avatarContor;

    // Places that stay empty: bodies wear their guns and trails.
    public GameObject gunModeL, gunModeR, trail_L, trail_R, weapon;

    PlayerModeListConfig _playerModeList;

    public override void Awake()
    {
        Instance = this;
        _playerModeList = Launch.Instance.ScriptableObjectAssetsCtr._playerModeListConfig;
    }

    public override void OnEnable() => SetPlayerModeComponent();

    public void InitData() => SetPlayerModeComponent();

    public void SetPlayerModeComponent()
    {
        // The old body goes first, so that two bodies do not hang below the hero.
        if (playerMode != null) DestroyNow(playerMode);
        playerMode = _playerModeList.GetMode(SkinMgr.Instance.GetPlayModeInfo(SkinMgr.Instance.GetPlayerModeIndex).modeName);
        if (playerMode == null) return;
        // With false the body keeps its own local rotation and scale; only its position is then
        // set to zero.
        playerMode.transform.SetParent(transform, false);
        playerMode.transform.localPosition = Vector3.zero;
        avatarContor = playerMode.GetComponent<AvatarControl>();
        PlayerController.Instance.SetSkin(avatarContor);
        avatarContor.MaterialControl(true);
    }

    public void SetSinComponent(SkinBaseItem.SkinType type)
    {
        // Skins of other types change nothing here.
        if (type == SkinBaseItem.SkinType.PlayBody) SetPlayerModeComponent();
    }

    public void ChangeModeAni() => avatarContor.PlayAnimation_ChangingRole("ChangingRole");

    public void SetGunModeComponent() { }
    public void SetTrailComponent() { }
    public void SetTrailState(bool isOn) { }
}
