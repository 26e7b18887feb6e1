namespace SeparateAnimals;

/// <summary>Shows what an animal thinks of the result, until the round begins anew.</summary>
public class AnimalFace : Component
{
    public Sprite usual, atWin, atLoss;
    SpriteRenderer shown;

    public override void Start()
    {
        shown = GetComponent<SpriteRenderer>();
        EventManager.Instance.AddListener(EventDefine.Battle_Reset, ReSet);
    }

    public override void OnDestroy() => EventManager.Instance.RemoveListener(EventDefine.Battle_Reset, ReSet);

    void ReSet() => shown.sprite = usual;

    public void Show(bool isWin) => shown.sprite = isWin ? atWin : atLoss;
}
