/*
 * A die marked here is Big until Unmark sets it to Normal, whatever it was before; GiveBack
 * returns the area to its own pool.
 */
namespace DiceMan;

/// <summary>Makes the men big.</summary>
public class BigArea : PropArea
{
    public override void OnEnable()
    {
        base.OnEnable();
        StartTask(DestorySelf());
    }

    protected override void Mark(Dice die) => die.characterType = CharacterType.Big;
    protected override void Unmark(Dice die) => die.characterType = CharacterType.Normal;
    protected override void GiveBack() => PoolManager.Instance.PushPropArea_BigArea(gameObject);
}
