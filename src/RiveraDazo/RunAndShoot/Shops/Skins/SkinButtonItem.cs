/*
 * Draws one button from what SkinMgr says is worn, and puts its body on at a click. The buttons
 * share OnNewSkinDlgRefreshAction, so a click on one redraws each that is enabled.
 */
namespace RunAndShootEnter;

/// <summary>One of the two bodies that are free: the second one from the day after the first start.</summary>
public class SkinButtonItem : Component
{
    public int skinId;
    public GameObject selectGo, lockGo, unLockGo, curSelectGo, selectButtonGo, nextDayGo;

    static SkinMgr skins => SkinMgr.Instance;

    public override void OnEnable()
    {
        ActionMgr.Instance.OnNewSkinDlgRefreshAction += OnRefresh;
        OnRefresh();
    }

    public override void OnDisable() => ActionMgr.Instance.OnNewSkinDlgRefreshAction -= OnRefresh;

    public void OnRefresh()
    {
        bool isWorn = skins.GetPlayerModeIndex == skinId;
        selectGo.SetActive(isWorn);
        curSelectGo.SetActive(true);
        selectButtonGo.SetActive(!isWorn);
        if (skinId is not (1 or 2)) return;
        // Kept: only the days of the month are compared.
        bool isLocked = skinId == 2 && GameNodeMgr.Instance.LastSignInTime.Day >= KeptTime.now.Day;
        // Last signed in on the 5th: on the 5th body 2 is locked (5 >= 5), on the 6th it is open.
        lockGo.SetActive(isLocked);
        unLockGo.SetActive(!isLocked);
        nextDayGo.SetActive(isLocked);
    }

    public void Btn_OnSelectSkinClick()
    {
        if (skins.GetPlayerModeIndex == skinId) return;
        // A body not yet owned is given here without a price; the lock is only shown by OnRefresh,
        // not asked about again.
        if (skins.JudgePlayerModeSwitch(skinId)) skins.SwitchSkin(skinId, SkinBaseItem.SkinType.PlayBody);
        else skins.AddSkin(skinId, SkinBaseItem.SkinType.PlayBody);
        SkinSys.Instance.SetPlayerModeComponent();
        ActionMgr.Instance.OnNewSkinDlgRefreshAction?.Invoke();
    }
}
