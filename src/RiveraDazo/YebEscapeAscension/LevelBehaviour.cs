using static YebEscapeAscension.GameDefine;

namespace YebEscapeAscension;

/// <summary>What a level says of itself: who hangs on the handle, where, and looking which way.</summary>
public class LevelBehaviour : Component, IBattleStateListener
{
    [Stored("mStartPos")] Vector3 mStartPos;
    [Stored("mFaceType")] EFaceType mFaceType;
    [Stored("mRoleType")] ERoleType mRoleType;

    /// <summary>Shows how to draw; most levels have none.</summary>
    [Stored("mGuideObj")] GameObject mGuideObj;
    [Stored("text")] Label text;

    public Vector3 StartPos => mStartPos;
    public EFaceType FaceType => mFaceType;
    public ERoleType RoleType => mRoleType;

    public void OnSetTxt()
    {
        if (text != null) text.text = YebEscapeAscensionEnter.tips1;
    }

    public void OnStartDraw()
    {
        if (mGuideObj != null) mGuideObj.SetActive(true);
    }

    public void OnBattleResult(bool isWin)
    {
        if (isWin && mGuideObj != null) mGuideObj.SetActive(false);
    }

    public void OnResetBattle(float t) { }
    public void OnStartRun() { }
}
