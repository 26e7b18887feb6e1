/*
 * Turns contact between a flying collider and the board's items into hits. StartTrigger arms it
 * with an empty map of hit cells, the three physics callbacks all lead to Touch, and Finish
 * disarms it. With a BonusRocketEffectData as parent it keeps to a band around startPos and may
 * block columns; without one it hits whatever explodable item it meets on the field.
 */
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.Items.BonusItems;
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Effects;

/// <summary>A rocket in flight: destroys what it touches, within its band of cells.</summary>
public class RocketTrigger : Component
{
    /// <summary>Sideways for a row, up or down for a column.</summary>
    public Vector2 dir;

    /// <summary>Cells to each side of its way.</summary>
    public int wide = 1;
    public Vector2Int startPos;

    /// <summary>It destroys.</summary>
    public bool start;

    /// <summary>Cells that it has hit.</summary>
    bool[,] items;
    public BoxCollider2D box;
    public bool isVertical;
    public BonusRocketEffectData thisBonusParent;

    public override void Awake()
    {
        box = GetComponent<BoxCollider2D>();
        // A direction up or down makes it vertical, but a flag that was already set stays.
        isVertical |= dir.y != 0;
    }

    public void StartTrigger(BonusRocketEffectData parent)
    {
        if (parent != null) thisBonusParent = parent;
        // A new map at each start lets a cell be hit again in a later flight; within one flight it
        // is hit once.
        items = new bool[Field.Instance.size.x, Field.Instance.size.y];
        Arm(true);
    }

    public void Finish() => Arm(false);

    void Arm(bool on)
    {
        // It may be armed before Awake has found the collider.
        if (box == null) box = GetComponent<BoxCollider2D>();
        start = box.enabled = on;
    }

    public override void OnTriggerEnter2D(Collider2D other) => Touch(other);
    public override void OnTriggerStay2D(Collider2D other) => Touch(other);
    public override void OnTriggerExit2D(Collider2D other) => Touch(other);

    void Touch(Collider2D other)
    {
        if (!start || other == null || other.gameObject == gameObject || !other.TryGetComponent(out Item item)) return;
        Vector2Int pos = item.pos;
        // The field check must come before the map is read, or a cell outside would be a bad
        // index. An item that is not explodable leaves its cell unmarked.
        if (!item.explodable || !Field.Instance.IsInsideField(pos) || items[pos.x, pos.y]) return;
        items[pos.x, pos.y] = true;
        if (thisBonusParent == null)
        {
            item.DestroyItemStart(false, 0, false, "", false);
            return;
        }
        // With wide 1 and a start in column 4, a vertical rocket hits columns 3 to 5.
        if (Math.Abs(isVertical ? pos.x - startPos.x : pos.y - startPos.y) > wide) return;
        // The column is held for as long as this object exists.
        if (isVertical) Field.Instance.blockColumn[pos.x] = gameObject;
        // A rocket lying along the flight is turned across it, so that it does not clear the same
        // line again; one already across stays as it is.
        if (item is Rocket rocket && rocket.IsHorrizontal() != isVertical) rocket.SetHorizontal(isVertical);
        item.DestroyItemStart(false, thisBonusParent.delayToDestroy, false, "", false);
    }
}
