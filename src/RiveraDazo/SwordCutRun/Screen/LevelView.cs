namespace SwordCutRun;

/// <summary>What stands on the screen: level, length, the first hint, and praise for a whole dragon.</summary>
public class LevelView : Component
{
    public Label levelTxt, lengthTxt;
    public GameObject guideObj;
    public Transform prefactTran;

    /// <summary>Seconds in which the praise grows, and in which it shrinks again.</summary>
    public float showTime = 0.2f;

    /// <summary>Seconds in between.</summary>
    public float delayTime = 1;

    Tween shown;

    public override void Awake()
    {
        prefactTran.localScale = Vector3.zero;
        MainCtxEvtManager.AddEvtListener(MainEventDefine.GUIDE_STATE_EVENT, ShowGuide);
        MainCtxEvtManager.AddEvtListener(MainEventDefine.SHOW_PERFECT_CUT, ShowPerfect);
    }

    public override void OnDestroy()
    {
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.GUIDE_STATE_EVENT, ShowGuide);
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.SHOW_PERFECT_CUT, ShowPerfect);
    }

    void ShowGuide(object on) => guideObj.SetActive((bool)on);

    void ShowPerfect(object none)
    {
        Reset();
        shown = Tweens.Sequence().Append(prefactTran.TweenScale(1, showTime).Ease(Ease.BackOut)).Wait(delayTime).Append(prefactTran.TweenScale(0, showTime));
    }

    public void UpdateLevel() => levelTxt.text = $"{SwordCutRunEnter.Instance.curLevelId}";

    public void UpdateLength(float length) => lengthTxt.text = $"{(int)MathF.Floor(length)}";

    public void Reset()
    {
        shown?.Stop();
        prefactTran.localScale = Vector3.zero;
    }
}
