namespace AttackHole;

/// <summary>Over the giant: what each volley took off his life, as it hits.</summary>
public class Hits : Component
{
    /// <summary>Hidden; each number is a copy of it.</summary>
    public Label number;

    /// <summary>Units of the canvas, up and to either side.</summary>
    const float Rise = 80, Aside = 220;

    public override void Awake() => GameManager.Getinstance.monster.hits = this;

    public void Show(int damage) => Tweens.Sequence().Wait(Throweapon.TurnTime).OnEnd(() =>
    {
        Label copy = Copy(number, transform);
        copy.text = "-" + damage;
        copy.transform.localPosition = new Vector3(Chance.Range(-Aside, Aside), 0, 0);
        copy.gameObject.SetActive(true);
        copy.transform.TweenLocalPositionAxis(1, Rise, 0.5f).OnEnd(() => Destroy(copy.gameObject));
    }).TiedTo(this);
}
