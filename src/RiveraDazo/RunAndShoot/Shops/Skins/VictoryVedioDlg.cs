/*
 * Draws a skin that is still locked and marked for films, shows it as a model or as trails on a
 * dancing body, and gives it after a film. RandomSkin sets the kind, the number and the award type
 * together; OnEnable shows them and CallBack gives the same ones later, so nothing may draw anew
 * in between. During the step SkinDlgGuide no film runs: the click leaves a handler behind that
 * gives the skin, and opens the skin dialog.
 */
namespace RunAndShootEnter;

/// <summary>Offers a body or a trail for a film. (The name is fixed.)</summary>
public class VictoryVedioDlg : PopUp
{
    public Transform modeParent;
    GameObject mode;

    /// <summary>Holds the body that wears the offered trail.</summary>
    public Transform trailParent;
    public GameObject avatarMode;

    /// <summary>What the offer is called.</summary>
    public GameObject modeSkinGo, trailSkinGo;

    /// <summary>Shown while the guide points at it.</summary>
    public GameObject freeBtnGo;
    int indexId = 8;
    SkinBaseItem.SkinType _skinType;
    GameObject _trail_L, _trail_R;
    AwardType awardType = AwardType.Gold;

    static SkinMgr skins => SkinMgr.Instance;

    public override void OnEnable()
    {
        // Has to come first, as the switches below follow the kind it draws.
        RandomSkin();
        bool isBody = _skinType == SkinBaseItem.SkinType.PlayBody, isTrail = _skinType == SkinBaseItem.SkinType.Trailing;
        modeParent.gameObject.SetActive(isBody);
        trailParent.gameObject.SetActive(isTrail);
        modeSkinGo.SetActive(isBody);
        trailSkinGo.SetActive(isTrail);
        if (isBody) Exhibit.Put(ref mode, Exhibit.Body(indexId), modeParent);
        else if (isTrail)
        {
            var body = avatarMode.GetComponent<AvatarControl>();
            Exhibit.Trails(ref _trail_L, ref _trail_R, indexId, body);
            body.PlayAnimation_ShowTrailing("dance");
        }
        base.OnEnable();
    }

    public void RandomSkin()
    {
        indexId = 1;
        List<int> bodies = skins.GetNotUnlockPlayMode(SkinBaseItem.GetSkinType.Vedio), trails = skins.GetNotUnlockTrailing(SkinBaseItem.GetSkinType.Vedio);
        // With nothing left to offer, indexId is 1 and the kind stays as it was.
        if (bodies.Count == 0 && trails.Count == 0) return;
        // If only one list has entries, it is taken without a draw. With both filled, 51 to 99
        // means a body, which is 49 numbers out of 100, and 0 to 50 a trail.
        bool isBody = trails.Count == 0 || (bodies.Count > 0 && Chance.Range(0, 100) >= 51);
        (_skinType, awardType) = isBody ? (SkinBaseItem.SkinType.PlayBody, AwardType.PlayMode) : (SkinBaseItem.SkinType.Trailing, AwardType.Trailing);
        List<int> offered = isBody ? bodies : trails;
        indexId = offered[Chance.Range(0, offered.Count)];
    }

    public override void Update() => freeBtnGo.SetActive(GuideMgr.Instance.GetGuideStep == GuideStep.SkinDlgGuide);

    public void Btn_OnExitClick() => Shut();

    public void Btn_OnVedioTrailClick()
    {
        if (GuideMgr.Instance.GetGuideStep != GuideStep.SkinDlgGuide)
        {
            SDKControl.Instance.ShowAd(AdType.VIDEO, "7", CallBack);
            return;
        }
        // The next change of a tab gives it.
        ActionMgr.Instance.OnSkinDlgGuideFinishAction += SkinDlgGuideAction;
        GuideMgr.Instance.OnCloseGuideDlgAction?.Invoke();
        Shut();
        UIMgr.Instance.ShowDlg(UIDlgId.SkinDlag);
        // Set after ShowDlg, so the skin dialog is asked for while the guide's step still holds.
        GuideMgr.Instance.GetGuideStep = GuideStep.Normal;
    }

    public void CallBack(bool _isSuccess)
    {
        Clock.timeScale = 1;
        if (!_isSuccess) return;
        TaskMgr.Instance.UpdateTask(2, 1);
        Award.Own(_skinType, indexId);
        Shut();
        Award.Tell(awardType, indexId);
    }

    public void SkinDlgGuideAction()
    {
        skins.AddSkin(indexId, _skinType);
        skins.SwitchSkin(indexId, _skinType);
        SkinSys.Instance.SetSinComponent(_skinType);
        UIShowModeSys.Instance.SetSinComponent(_skinType);
        // Comes last: listeners such as UnlockBtn count the locked skins anew, so the skin has to
        // be added by then.
        ActionMgr.Instance.OnChangeSkinRefreshAction?.Invoke();
    }
}
