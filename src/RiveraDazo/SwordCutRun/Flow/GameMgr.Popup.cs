namespace SwordCutRun;

// What was won or lost just now, beside the sword.
public partial class GameMgr
{
    /// <summary>Seconds within which changes add up.</summary>
    const float Together = 0.1f;

    public TextMesh addScoreTxt;

    /// <summary>Comes to <see cref="addScorePoint"/> with each change.</summary>
    public Transform addScoreNode, addScorePoint;

    /// <summary>Seconds in which the text grows, and in which it shrinks again.</summary>
    public float showTime = 0.1f;

    /// <summary>Seconds in between.</summary>
    public float delayHideTime = 0.5f;

    public Color addScoreColor = Color.green, reduceScoreColor = Color.red;

    readonly List<Tween> m_twList = new();
    Tween forgets;
    float m_showScore;

    void ShowScore(float val)
    {
        m_showScore += val;
        addScoreTxt.text = m_showScore > 0 ? $"+{m_showScore}" : $"{m_showScore}";
        addScoreTxt.color = m_showScore > 0 ? addScoreColor : reduceScoreColor;
        ShowAddScore();
        forgets?.Stop();
        forgets = Tweens.Later(Together, () => m_showScore = 0);
    }

    public void ShowAddScore()
    {
        KillTweens();
        Transform text = addScoreTxt.transform;
        text.localScale = Vector3.zero;
        addScoreNode.SetPose(addScorePoint.position, addScorePoint.rotation);
        m_twList.Add(Tweens.Sequence().Append(text.TweenScale(1, showTime)).Wait(delayHideTime).Append(text.TweenScale(0, showTime)));
    }

    void KillTweens()
    {
        foreach (Tween tween in m_twList) tween.Stop();
        m_twList.Clear();
    }

    void KillPopup()
    {
        KillTweens();
        forgets?.Stop();
    }
}
