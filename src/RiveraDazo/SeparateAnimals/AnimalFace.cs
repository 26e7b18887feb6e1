namespace SeparateAnimals;

/// <summary>What somebody thinks of the result, until the round begins anew. Who is glad of it hops.</summary>
public class AnimalFace : Component
{
    const float Hop = 0.35f, HopSeconds = 0.18f;
    const int Hops = 5;

    public Sprite usual, atWin, atLoss;
    public bool hopsAtWin, hopsAtLoss;
    SpriteRenderer shown;
    Transform figure;
    Vector3 standing;

    public override void Start()
    {
        shown = GetComponent<SpriteRenderer>();
        figure = GetComponentInParent<BoneFigure>().transform;
        standing = figure.localPosition;
        EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    }

    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);

    void ReSet()
    {
        shown.sprite = usual;
        // In the middle of a jump or a shake it would keep a wrong size or stay tilted.
        Tweens.Stop(figure, jumpToEnd: true);
        figure.localPosition = standing;
    }

    public void Show(bool isWin)
    {
        shown.sprite = isWin ? atWin : atLoss;
        if (isWin ? hopsAtWin : hopsAtLoss) figure.TweenLocalPositionAxis(1, standing.y + Hop, HopSeconds).Loop(Hops * 2, backAndForth: true);
    }
}
