namespace DiceMan;

/// <summary>Changes the number of men.</summary>
public class CountArea : PropArea
{
    public CountAreaType countAreaType;
    public int count;
    public Label text;

    public void Init(CountAreaType countAreaType, int count)
    {
        (this.countAreaType, this.count) = (countAreaType, count);
        SetEffect(count);
        StartTask(DestorySelf());
    }

    public void SetEffect(int count)
    {
        if (countAreaType != CountAreaType.Null) text.text = " +-×÷"[(int)countAreaType].ToString() + count;
    }

    protected override void Mark(Dice die)
    {
        // Where two lie over each other the first one counts.
        if (!die.isInCountArea) (die.isInCountArea, die.countArea) = (true, this);
    }

    protected override void Unmark(Dice die) => (die.isInCountArea, die.countArea) = (false, null);
    protected override void GiveBack() => PoolManager.Instance.PushPropArea_CountArea(gameObject);
}
