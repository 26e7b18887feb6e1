namespace DuZhuTa;

/// <summary>Three stars below this object: few moves keep them all.</summary>
public class Stars : Component
{
    /// <summary>So many wasted moves cost one star, more of them two.</summary>
    const int FewMore = 3;

    /// <summary>In the run that is played.</summary>
    public static int left { get; private set; } = 3;

    Image[] stars;
    int shown = 3;

    /// <param name="best">What the level takes when nothing is wasted.</param>
    public static void Count(int moves, int best) => left = moves <= best ? 3 : moves <= best + FewMore ? 2 : 1;

    internal static void Fill() => left = 3;

    public override void Awake() => stars = GetComponentsInChildren<Image>().Where(i => i.name == "star").ToArray();

    /// <summary>What was lost before is no news.</summary>
    public override void Start()
    {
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
