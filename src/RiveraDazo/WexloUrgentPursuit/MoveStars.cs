using TinyStaticData;

namespace WexloUrgentPursuit;

/// <summary>The stars of a win: three for who needs no move too many, two for a few more.</summary>
public class MoveStars : Component
{
    const int FewMore = 3;
    static readonly Color missed = new(0.16f, 0.19f, 0.26f, 0.2f);

    /// <summary>Moves for three stars, in each level.</summary>
    public int[] best = [];

    /// <summary>What three would have taken.</summary>
    public Label advice;

    public override void OnEnable()
    {
        int wanted = best[LevelController.Instance.CurrentLevelNum - 1], over = WexloUrgentPursuitEnter.Instance.moves - wanted;
        if (over <= 0) return;
        advice.transform.parent.gameObject.SetActive(true);
        advice.text = string.Format(TinyLang.Get(30810016), wanted);
        foreach (Image star in GetComponentsInChildren<Image>().Where(i => i.name == "star").Skip(over <= FewMore ? 2 : 1)) star.color = missed;
    }
}
