using System.Collections;

namespace DiceMan;

/// <summary>A patch on the ground that changes what a die does which comes to rest there.</summary>
public abstract class PropArea : Component
{
    public GameObject normalSprite, highLiahtSprite;

    /// <summary>Seconds that the die has stayed. Kept; nothing reads it.</summary>
    public float time;

    /// <summary>The one in it.</summary>
    public Dice dice;

    protected abstract void Mark(Dice die);
    protected abstract void Unmark(Dice die);
    protected abstract void GiveBack();

    public override void OnEnable() => Highlight(false);

    void Highlight(bool isLit)
    {
        normalSprite.SetActive(!isLit);
        highLiahtSprite.SetActive(isLit);
    }

    public override void OnTriggerStay(Collider other)
    {
        var die = other.GetComponentInParent<Dice>();
        // Men who walk through do not hide the die that lies here.
        if (die == null) return;
        dice = die;
        Highlight(true);
        time += Clock.deltaTime;
        Mark(die);
    }

    public override void OnTriggerExit(Collider other)
    {
        var die = other.GetComponentInParent<Dice>();
        if (die == null) return;
        time = 0;
        Highlight(false);
        Unmark(die);
    }

    public IEnumerator DestorySelf()
    {
        yield return Wait.Seconds(Chance.Range(10, 15));
        if (dice != null) Unmark(dice);
        dice = null;
        PropAreaManager.Instance.PropAreaPosListADD(transform.parent);
        GiveBack();
    }
}
