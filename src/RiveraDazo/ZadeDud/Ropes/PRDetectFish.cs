namespace RiveraDazo.ZadeDud;

/// <summary>The mouth of a fish between ropes: tells it whom it meets.</summary>
public class PRDetectFish : Component
{
    [NotStored] public bool isPlayer;

    /// <summary>Whom it met last: nobody is noticed twice in a row.</summary>
    [NotStored] public PRBaseFish cacheFish;
    BoxCollider2D _col;

    public void Init(Vector2 size, Vector2 offset, bool isPlayer)
    {
        _col = GetComponent<BoxCollider2D>();
        (_col.size, _col.offset) = (size, offset);
        this.isPlayer = isPlayer;
        gameObject.SetActive(true);
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        PRBaseFish fish = other.GetComponentInParent<PRBaseFish>();
        if (fish == null || fish == cacheFish || fish.FishType == FishType.Player == isPlayer) return;
        cacheFish = fish;
        GetComponentInParent<PRBaseFish>().ProgressEat(fish);
    }
}
