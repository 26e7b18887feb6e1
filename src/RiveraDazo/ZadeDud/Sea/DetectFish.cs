/*
 * Reports a fish that enters the trigger to the BaseFish above it, which handles the eating in
 * ProgressEat.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>The mouth of a fish: tells it whom it meets.</summary>
public class DetectFish : Component
{
    [NotStored] public bool isPlayer;
    [NotStored] public BaseFish cacheFish;
    BoxCollider2D _col;

    public void Init(Vector2 size, Vector2 offset, bool isPlayer)
    {
        _col = GetComponent<BoxCollider2D>();
        (_col.size, _col.offset) = (size, offset);
        this.isPlayer = isPlayer;
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        // Equal sides are skipped: for a player's mouth, an enemy gives false == true and goes on.
        // The fish met last is not reported twice in a row.
        if (!other.TryGetComponent(out BaseFish fish) || fish == cacheFish || fish.FishType == FishType.Player == isPlayer) return;
        cacheFish = fish;
        GetComponentInParent<BaseFish>().ProgressEat(fish);
    }
}
