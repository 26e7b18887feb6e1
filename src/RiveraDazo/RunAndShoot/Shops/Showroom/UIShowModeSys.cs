using System.Collections;

namespace RunAndShootEnter;

/// <summary>The hero as screens show him: in the shop, after a run, and in the outfit of a boss.</summary>
public class UIShowModeSys : Component
{
    const float Aside = 5;

    public static UIShowModeSys Instance;

    /// <summary>Above the hero of the shop, and above that of the result; the second may be left out.</summary>
    public Transform mainModeTras, resultTransParent;
    GameObject playerMode, gunModeL, gunModeR, trail_L, trail_R, resultMode, resultTrailL, resultTrailR;
    AvatarControl avatarContor;

    /// <summary>While one body takes the place of another: the old one with copies of its trails, and the new one.</summary>
    GameObject beforeMode, beforetrail_L, beforetrail_R, newMode;
    AvatarControl oldAvatarC;
    float totalTime = 1;

    static SkinMgr skins => SkinMgr.Instance;

    public override void Awake() => Instance = this;

    public void SetSkinMode()
    {
        if (playerMode != null) Destroy(playerMode);
        playerMode = SetPlayerModeComponent(Vector3.zero);
    }

    public GameObject SetPlayerModeComponent(Vector3 createPos)
    {
        GameObject made = null;
        Exhibit.Put(ref made, Exhibit.Body(skins.GetPlayerModeIndex), mainModeTras);
        made.transform.localPosition = createPos;
        avatarContor = made.GetComponent<AvatarControl>();
        avatarContor.MaterialControl(true);
        SetTrailComponent();
        return made;
    }

    public void SetTrailComponent() => Exhibit.Trails(ref trail_L, ref trail_R, skins.GetTrailIndex, avatarContor);
    public void SetGunModeComponent() => Exhibit.Guns(ref gunModeL, ref gunModeR, skins.GetGunModeIndex, avatarContor);

    public void SetSinComponent(SkinBaseItem.SkinType type)
    {
        if (type == SkinBaseItem.SkinType.PlayBody) SetPlayerModeAction();
        else if (type == SkinBaseItem.SkinType.Gun) SetGunModeComponent();
        else if (type == SkinBaseItem.SkinType.Trailing) SetTrailComponent();
    }

    public void SetPlayerModeAction()
    {
        RevertBeforePlayer();
        playerMode = null;
        newMode = SetPlayerModeComponent(new Vector3(-Aside, 0, 0));
        StartTask(SkinModeMove());
    }

    /// <summary>The old body keeps its trails on the way out.</summary>
    public void RevertBeforePlayer()
    {
        if (beforeMode != null) Destroy(beforeMode);
        // A change may still be under way.
        beforeMode = playerMode != null ? playerMode : newMode;
        if (beforeMode == null) return;
        oldAvatarC = beforeMode.GetComponent<AvatarControl>();
        (beforetrail_L, beforetrail_R) = (null, null);
        Exhibit.Put(ref beforetrail_L, Copy(trail_L), oldAvatarC.palmLNode);
        Exhibit.Put(ref beforetrail_R, Copy(trail_R), oldAvatarC.palmRNode);
    }

    public IEnumerator SkinModeMove()
    {
        (GameObject coming, GameObject going) = (newMode, beforeMode);
        totalTime = coming.GetComponent<AvatarControl>().PlayAnimation_ChangingRole_UpVersion("ChangeRole_In");
        coming.transform.localPosition = Vector3.zero;
        if (going != null) oldAvatarC.PlayAnimation_ChangingRole_UpVersion("ChangeRole_Out");
        MaskDynamicMgr.Instance.SetEventMaskActive(totalTime);
        yield return Wait.Seconds(totalTime);
        if (going != null) Destroy(going);
        if (coming != newMode) yield break;
        (playerMode, newMode) = (newMode, null);
    }

    public void ChangePlayAnimation(SkinBaseItem.SkinType type)
    {
        if (type == SkinBaseItem.SkinType.Trailing) avatarContor.PlayAnimation_ShowTrailing("dance");
        else if (type == SkinBaseItem.SkinType.PlayBody) avatarContor.PlayAnimation_ShowTrailing("Show_01");
    }

    public AvatarControl SetResultPanelMode()
    {
        Exhibit.Put(ref resultMode, Exhibit.Body(skins.GetPlayerModeIndex), resultTransParent);
        var body = resultMode.GetComponent<AvatarControl>();
        body.MaterialControl(true);
        Exhibit.Trails(ref resultTrailL, ref resultTrailR, skins.GetTrailIndex, body);
        return body;
    }

    public void PlayResultModeAnimation(bool isPassLevel)
    {
        // Where the result has no place for him, the hero on the road is seen himself.
        if (resultTransParent != null) SetResultPanelMode().PlayAnimation_ChangingRole(isPassLevel ? "Victory" : "Failure");
    }

    public GameObject CreateBossSuitTrail(SkinDataId dataId, out AvatarControl avatarCtr)
    {
        GameObject body = Exhibit.Body(dataId.playBodyID), left = null, right = null;
        avatarCtr = body.GetComponent<AvatarControl>();
        Exhibit.Guns(ref left, ref right, dataId.gunID, avatarCtr);
        (left, right) = (null, null);
        Exhibit.Trails(ref left, ref right, dataId.trailingID, avatarCtr);
        avatarCtr.MaterialControl(true);
        return body;
    }
}
