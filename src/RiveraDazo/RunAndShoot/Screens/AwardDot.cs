namespace RunAndShootEnter;

/// <summary>A red dot where an award waits.</summary>
public class AwardDot : Component
{
    public GameObject dot;

    /// <summary>Tasks or sign-ins; None stands for both.</summary>
    public UIDlgId dialog;

    public override void Update() =>
        dot.SetActive((dialog != UIDlgId.SignInDlg && TaskMgr.Instance.GetCurTaskStatue()) || (dialog != UIDlgId.TaskDlg && TaskMgr.Instance.JudgeSignInCondition()));
}
