/*
 * Shows the suit of the boss just passed on a model, and lends it to the hero once an advert has
 * succeeded. OnEnable builds the model anew at each opening and keeps dataId, which CallBack later
 * applies before it starts the game and closes the dialog.
 */
namespace RunAndShootEnter;

/// <summary>After a boss: his outfit for one run, for an advert.</summary>
public class BossAwardDlg : Component
{
    public Transform modeParent;
    GameObject mode;
    StageConfig _stageConfig;
    SkinDataId dataId;
    AvatarControl avatarCtr;

    public override void OnEnable()
    {
        _stageConfig = Launch.Instance.ScriptableObjectAssetsCtr.stageConfig;
        // Needs three ids; a missing level or a shorter list gives a default SkinDataId.
        dataId = _stageConfig.GetInfo(SceneControl.Instance.GetCurPassBossLevel)?.bossAwardData is { Count: > 2 } suit ? new SkinDataId(suit[0], suit[1], suit[2]) : new SkinDataId();
        if (mode != null) Destroy(mode);
        mode = UIShowModeSys.Instance.CreateBossSuitTrail(dataId, out avatarCtr);
        if (mode != null)
        {
            mode.transform.SetParent(modeParent, false);
            (mode.transform.localPosition, mode.transform.localRotation, mode.transform.localScale) = (Vector3.zero, Rotation.identity, Vector3.one);
            avatarCtr.PlayAnimation_ChangingRole("ChangingRole");
        }
        if (TryGetComponent(out DlgAction action)) action.Show();
    }

    public void Btn_OnExitClick()
    {
        if (TryGetComponent(out DlgAction action)) action.Hide(false);
        else gameObject.SetActive(false);
    }

    public void Btn_OnVedioTrailClick() => SDKControl.Instance.ShowAd(AdType.VIDEO, "11", CallBack);

    public void CallBack(bool isSuccess)
    {
        // Comes before the check so that time also runs again after a failed advert.
        Clock.timeScale = 1;
        if (!isSuccess) return;
        // SkinMgr has to know the suit first, since SetSinComponent is told only which part to
        // set.
        SkinMgr.Instance.OnTrailBossSuit(dataId);
        PlayerController.Instance.skinSys.SetSinComponent(SkinBaseItem.SkinType.PlayBody);
        MainWindow.Instance.OnStartGame();
        Btn_OnExitClick();
    }
}
