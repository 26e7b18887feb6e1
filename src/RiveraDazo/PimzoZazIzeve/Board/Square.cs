/*
 * Holds a cell's type and drawing height, and builds the border pieces around it. Field sets pos
 * and type and then calls AdjustOffset, which stores the height that GetWorldPosition hands to
 * items, covers and border pieces alike. Start draws the border by asking Field.Instance about the
 * eight neighbours, so the whole board must be laid and the bottom cells marked by then.
 */
using ZAZIzeves.Scripts.Items;

namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>A cell of the board, with its share of the border.</summary>
public class Square : Component
{
    /// <summary>Of the cell. Rows stand nearer to each other than that, by <see cref="offsetBase"/>.</summary>
    public Vector2 size = new(1.3f, 1.63f);
    /// <summary>
    /// Column and row; rows count downwards from 0 at the top.
    /// </summary>
    public Vector2Int pos;
    public float offsetBase = 0.33f;

    /// <summary>Its picture.</summary>
    public Transform sprite;

    /// <summary>Where it is drawn, in the world.</summary>
    public float pivotY;
    public BlocksTypes type = BlocksTypes.Square;

    /// <summary>The lowest cell of its column: here things leave the board.</summary>
    public bool bottom;

    /// <summary>Corner, upright side, lying side.</summary>
    public GameObject[] outline = [];
    /// <summary>
    /// Distances from the cell's drawn middle to its sides, outer corners and inner corners.
    /// </summary>
    public Vector2 offset = new(0.8f, 0.9f), offsetCorner = new(0.735f, 0.835f), offsetInnerCorner = new(0.9f, 0.9f);
    public OverlapItem overlapItem;

    /// <summary>What stands here.</summary>
    public Item _item => Field.Instance.GetItem(pos);

    public override void Start()
    {
        SetBorders();
        // The transform stays on the plain grid, so the picture must be moved to the corrected
        // height; CreateArrow measures from it afterwards.
        sprite.position = GetWorldPosition();
        if (type == BlocksTypes.None) sprite.gameObject.SetActive(false);
        if (bottom) CreateArrow();
    }

    /// <summary>
    /// Asks about the type only; a cell that already holds an item still gives true.
    /// </summary>
    public bool CanMoveIn() => type != BlocksTypes.None;

    public Vector3 GetWorldPosition() => new(transform.position.x, pivotY, 0);

    /// <summary>Where an item is drawn. A large one stands in the middle of its cells.</summary>
    public static Vector3 GetWorldPosition(Square square, Item item)
    {
        // One cell needs no search through the slots.
        if (item.size.x <= 1 && item.size.y <= 1) return square.GetWorldPosition();
        Field field = Field.Instance;
        Vector3 sum = Vector3.zero;
        int count = 0;
        for (int i = 0; i < field.items.Length; i++)
        {
            // Finds the item's cells by its slots, so it must already be written into items. Two
            // cells at x 0 and 1.3 give 0.65.
            if (field.items[i] != item) continue;
            sum += field.squares[i].GetWorldPosition();
            count++;
        }
        // An item that stands in no slot is drawn at the given cell.
        return count == 0 ? square.GetWorldPosition() : sum / count;
    }

    /// <summary>
    /// Lifts each row by 0.33 more than the one above, so rows 1.63 high stand 1.30 apart; row 3 is
    /// lifted 0.99. Call it again whenever the transform or pos changes.
    /// </summary>
    public void AdjustOffset() => pivotY = transform.position.y + offsetBase * pos.y;

    /// <summary>
    /// Beyond the edge counts the same as a cell of type None. A y of -1 is the row above.
    /// </summary>
    bool IsEmpty(int x, int y) => !Field.Instance.GetSquare(pos + new Vector2Int(x, y)).Exists(out Square other) || !other.CanMoveIn();

    public bool IsLeftEmpty() => IsEmpty(-1, 0);
    public bool IsRightEmpty() => IsEmpty(1, 0);
    public bool IsUpEmpty() => IsEmpty(0, -1);
    public bool IsDownEmpty() => IsEmpty(0, 1);
    public bool IsLeftTopEmpty() => IsEmpty(-1, -1);
    public bool IsRightTopEmpty() => IsEmpty(1, -1);
    public bool IsLeftDownEmpty() => IsEmpty(-1, 1);
    public bool IsRightDownEmpty() => IsEmpty(1, 1);

    public void SetBorders()
    {
        bool left = IsLeftEmpty(), right = IsRightEmpty(), up = IsUpEmpty(), down = IsDownEmpty();
        bool leftTop = IsLeftTopEmpty(), rightTop = IsRightTopEmpty(), leftDown = IsLeftDownEmpty(), rightDown = IsRightDownEmpty();
        // Sides and outer corners belong to usable cells. An outer corner needs both sides and the
        // diagonal empty.
        if (CanMoveIn())
        {
            if (left) Side(1, new Vector2(-offset.x, 0), leftTop, leftDown, 1.5f, Vector3.up * 0.3f);
            if (right) Side(1, new Vector2(offset.x, 0), rightTop, rightDown, 1.5f, Vector3.up * 0.3f);
            if (up) Side(2, new Vector2(0, offset.y), leftTop, rightTop, 1.8f, Vector3.left * 0.2f);
            if (down) Side(2, new Vector2(0, -offset.y), leftDown, rightDown, 1.8f, Vector3.left * 0.2f);
            if (leftTop && left && up) Corner("LeftTop", -1, 1, offsetCorner, 0);
            if (rightTop && right && up) Corner("RightTop", 1, 1, offsetCorner, -90);
            if (leftDown && left && down) Corner("LeftBottom", -1, -1, offsetCorner, 90);
            if (rightDown && right && down) Corner("RightBottom", 1, -1, offsetCorner, 180);
        }
        // Here the border turns inwards: the diagonal is empty but both cells beside it are not.
        // This is outside the condition, so None cells get these corners too.
        if (leftTop && !left && !up) Corner("InnerLeftTop", -1, 1, offsetInnerCorner, 180);
        if (rightTop && !right && !up) Corner("InnerRightTop", 1, 1, offsetInnerCorner, 90);
        if (leftDown && !left && !down) Corner("InnerLeftBottom", -1, -1, offsetInnerCorner, -90);
        if (rightDown && !right && !down) Corner("InnerRightBottom", 1, -1, offsetInnerCorner, 0);
    }

    Transform Piece(int template, Vector2 by)
    {
        Transform piece = Copy(outline[template], transform).transform;
        // Starts from the drawn height, not from the transform, so that pieces of lower rows keep
        // to their pictures.
        piece.position = GetWorldPosition() + new Vector3(by.x, by.y, 0);
        return piece;
    }

    /// <summary>A side is shorter where the border turns inwards, and leans to the end where it does not.</summary>
    void Side(int template, Vector2 by, bool first, bool second, float least, Vector3 towardsFirst)
    {
        Transform side = Piece(template, by);
        // With both diagonals empty the side keeps the template's length and place.
        if (first && second) return;
        side.GetComponent<SpriteRenderer>().size = new Vector2(1, first || second ? 3 : least);
        // A left side with only its upper diagonal empty gets length 3 and moves up 0.3; with
        // neither empty it gets 1.5 and stays centred.
        if (first) side.localPosition += towardsFirst;
        if (second) side.localPosition -= towardsFirst;
    }

    void Corner(string name, int x, int y, Vector2 by, float degrees)
    {
        // x and y are only signs, and here 1 is up, unlike in rows: LeftTop lies at (-0.735,
        // 0.835).
        Transform corner = Piece(0, new Vector2(x * by.x, y * by.y));
        corner.name = name;
        corner.eulerAngles = new Vector3(0, 0, degrees);
    }

    /// <summary>Points to where things leave the board.</summary>
    public void CreateArrow()
    {
        Transform arrow = Copy(Assets.ResourceAssets.Instance.arrow, transform).transform;
        arrow.localScale = Vector3.one;
        // Local to the cell, 0.8 under the picture, which Start has moved before.
        arrow.localPosition = new Vector3(0, sprite.localPosition.y - 0.8f, 0);
        arrow.localRotation = Rotation.identity;
    }
}
