using TinyStaticData;

namespace RiveraDazo.Kits.Pursuit;

/// <summary>Three stars below this object: few moves keep them all.</summary>
public class MoveStars : Component
{
    /// <summary>So many wasted moves cost one star, more of them two.</summary>
    const int FewMore = 3;

    /// <summary>What the level takes when nothing is wasted.</summary>
    static int best;

    /// <summary>In the run that is played.</summary>
    public static int left { get; private set; } = 3;

    /// <summary>Tells after a win what three would have taken; none while the level is played.</summary>
    public Label advice;

    /// <summary>Its number in the game's table of texts.</summary>
    public int text;

    Image[] stars;
    int shown = 3;

    internal static void Count(int moves, int best)
    {
        MoveStars.best = best;
        left = moves <= best ? 3 : moves <= best + FewMore ? 2 : 1;
    }

    internal static void Fill() => left = 3;

    public override void Awake() => stars = GetComponentsInChildren<Image>().Where(i => i.name == "star").ToArray();

    public override void Start()
    {
        if (advice != null && left < 3)
        {
            advice.transform.parent.gameObject.SetActive(true);
            advice.text = string.Format(TinyLang.Get(text), best);
        }
        // What was lost before is no news.
        while (shown > left) Lose();
    }

    public override void Update()
    {
        while (shown > left) Lose().transform.PunchScale(Vector3.one * 0.6f, 0.5f);
    }

    Image Lose()
    {
        Image lost = stars[--shown];
        lost.color = new Color(0.35f, 0.4f, 0.55f, 0.25f);
        return lost;
    }
}
