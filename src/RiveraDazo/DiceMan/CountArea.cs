namespace DiceMan;

/// <summary>Changes the number of men.</summary>
public class CountArea : PropArea
{
    /// <summary>Green gives men and red takes them, both brighter while a die lies there.</summary>
    static readonly Color gives = new(0.2f, 0.72f, 0.3f), givesNow = new(0.45f, 0.95f, 0.3f), takes = new(0.92f, 0.25f, 0.2f), takesNow = new(1, 0.55f, 0.25f);

    public CountAreaType countAreaType;
    public int count;
    public Label text;

    /// <summary>One that stands in a level from the start has no end, and says by itself what it does.</summary>
    public override void OnEnable()
    {
        base.OnEnable();
        SetEffect(count);
    }

    public void Init(CountAreaType countAreaType, int count)
    {
        (this.countAreaType, this.count) = (countAreaType, count);
        SetEffect(count);
        StartTask(DestorySelf());
    }

    public void SetEffect(int count)
    {
        if (countAreaType == CountAreaType.Null) return;
        text.text = " +-×÷"[(int)countAreaType].ToString() + count;
        bool isGift = countAreaType is CountAreaType.Jia or CountAreaType.Cheng;
        normalSprite.GetComponent<SpriteRenderer>().color = isGift ? gives : takes;
        highLiahtSprite.GetComponent<SpriteRenderer>().color = isGift ? givesNow : takesNow;
    }

    protected override void Mark(Dice die)
    {
        // Where two lie over each other the first one counts.
        if (!die.isInCountArea) (die.isInCountArea, die.countArea) = (true, this);
    }

    protected override void Unmark(Dice die) => (die.isInCountArea, die.countArea) = (false, null);
    protected override void GiveBack() => PoolManager.Instance.PushPropArea_CountArea(gameObject);
}
