namespace RunAndShootEnter;

/// <summary>A panel at the side that folds. A red dot tells that something waits in it.</summary>
public class FoldPanel : Component
{
    public FoldStatue statue = FoldStatue.FadeIn;

    /// <summary>The dot; may be left out. (The name is fixed.)</summary>
    public GameObject redFindGo;
    ClipPlayer ani;
    bool isPlayAnimation;

    public override void Start() => ani = GetComponent<ClipPlayer>();

    public bool GetIsPlayAnimation() => isPlayAnimation;

    public void Btn_OnFoldAnimationClick()
    {
        if (isPlayAnimation) return;
        if (statue == FoldStatue.FadeIn) PlayAnimation_FadeOut();
        else PlayAnimation_FadeIn();
    }

    // Kept: each plays the clip that is named after the other state.
    public void PlayAnimation_FadeIn() => Fold(FoldStatue.FadeIn, "FoldPanel_FadeOut");
    public void PlayAnimation_FadeOut() => Fold(FoldStatue.FadeOut, "FoldPanel_FadeIn");

    void Fold(FoldStatue to, string clip)
    {
        if (statue == to) return;
        isPlayAnimation = true;
        ani.Play(clip);
    }

    /// <summary>Both clips call it at their end.</summary>
    public void ResetStatue()
    {
        isPlayAnimation = false;
        statue = statue == FoldStatue.FadeIn ? FoldStatue.FadeOut : FoldStatue.FadeIn;
    }

    public override void Update()
    {
        if (redFindGo == null) return;
        bool isWaiting = TaskMgr.Instance.GetCurTaskStatue() || TaskMgr.Instance.JudgeSignInCondition();
        redFindGo.SetActive(isWaiting || GameNodeMgr.Instance.EnterMapTimes < 1);
    }
}
