/*
 * Moves an item down, first in the board's arrays and then on screen. CheckBelow finds the lowest
 * place and books it, MoveTo starts the coroutine, and MoveToCor asks CheckBelow again on the way
 * and on arrival, so one fall can pass into a longer one. The counter fall tells a running loop
 * that it is outdated; Leave raises it too when the item goes to the pool.
 */
using System.Collections;
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Items;

/// <summary>How an item drops.</summary>
public partial class Item
{
    /// <summary>Counts falls: a new one ends the one before.</summary>
    int fall;

    /// <summary>Drops as far as there is room. Holes in the board are passed over.</summary>
    public void CheckBelow(int itemX, int itemY)
    {
        if (IsOverlapFixed()) return;
        int width = board.size.x, reached = -1;
        var place = Vector2Int.zero;
        for (int y = size.y + itemY; y < board.size.y; y++)
        {
            int free = 0, found = 0;
            bool leftFree = false, covered = false;
            for (int x = itemX; x < Math.Min(itemX + size.x, width); x++)
            {
                int cell = y * width + x;
                if (board.items[cell] != null) found++;
                else if (board.squares[cell].CanMoveIn())
                {
                    free++;
                    leftFree |= x == itemX;
                }
                covered |= board.overlapItems[cell] is var cover && cover != null && cover.fixedItem && cover.gameObject.activeSelf;
            }
            // Here y is the row of the item's bottom edge, so its top lies size.y - 1 rows higher:
            // with height 2 and y = 6, place.y is 5.
            if (free == size.x && leftFree) (reached, place) = (y * width + itemX, new Vector2Int(itemX, y + 1 - size.y));
            // Checked after the place is noted, so an empty cell under a fixed cover can be
            // entered but not passed. A row with neither items nor free cells is a hole, and the
            // search goes on.
            if (found > 0 || (free > 0 && free < size.x) || covered) break;
        }
        if (reached < 0) return;

        // The old cells are emptied first, because old and new ones can overlap: an item of height
        // 2 that drops one row would otherwise erase half of itself.
        board.FillItemsArray(null, pos.x, pos.y, size, false);
        board.FillItemsArray(this, place.x, place.y, size, false);
        pos = place;
        index = board.GetIndex(this);
        if (board.GetSquare(pos) != null) MoveTo();
    }

    /// <summary>Begins to fall to its cell.</summary>
    public void MoveTo()
    {
        SetLayer(20 - pos.y, sortingGroup.sortingLayerName);
        if (animator != null) animator.SetTrigger("fall");
        Vector2 destination = Square.GetWorldPosition(board.GetSquare(pos), this);
        StopTask(moveToCor);
        targetPosition = destination;
        falling = true;
        moveToCor = StartTask(MoveToCor(destination, board.speedColumns[pos.x] / 1.5f, ++fall));
    }

    /// <summary>The game's curve alone says how fast things fall: by the time since this fall began.</summary>
    IEnumerator MoveToCor(Vector2 destPos, float speed, int own)
    {
        // Kept when a fall is lengthened, so the next leg goes on along the curve instead of
        // starting slowly again; StopFall resets it.
        if (startTimeGlobal == 0) startTimeGlobal = Clock.time;
        Curve curve = manager.gameSettings.fallingCurve;
        float startTime = Clock.time;
        Vector2 startPos = transform.position;
        // With no distance to cover, the loop is skipped, and with it the division by zero.
        float distance = Vector2.Distance(startPos, destPos), fraction = distance > 0 ? 0 : 1;
        speed = curve.Evaluate(0);
        while (fraction < 1)
        {
            while (manager.GameState == GameState.Win) yield return null;
            float covered = (Clock.time - startTime) * speed;
            speed = curve.Evaluate(Clock.time - startTimeGlobal);
            fraction = covered / distance;
            Vector2 now = Vector2.Lerp(startPos, destPos, Maths.Clamp01(fraction));
            transform.position = new Vector3(now.x, now.y, 0);
            yield return Wait.FrameEnd;
            // A cell that was emptied meanwhile makes the fall longer.
            if (fraction is > 0.5f and < 0.7f && !IsOverlapFixed()) CheckBelow(pos.x, pos.y);
            if (own != fall) yield break;
        }
        if (!IsOverlapFixed()) CheckBelow(pos.x, pos.y);
        // CheckBelow may just have begun another fall, and then that one does the landing.
        if (own == fall) StopFall();
    }

    void StopFall()
    {
        if (destroyOnBottomRow && board.IsBottom(pos, size))
        {
            DestroyItemStart(false, 0, false, "", false);
            manager.ActivateItem(this);
        }
        if (overlapItem is var cover && cover != null) touchable = cover.canBeTouch;
        startTimeGlobal = 0;
        falling = false;
        if (animator != null) animator.SetTrigger("bounce");
    }
}
