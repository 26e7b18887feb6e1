/*
 * Stacks RowCount rings of ColumnCount pieces around its own position, with odd and even rows
 * started at different angles so that they are offset.
 */
namespace LastPiecesEnter;

/// <summary>Lays a round tower of copies of one piece. For trying towers out: it builds each time it wakes.</summary>
public class CreateBuilding : Component
{
    const float OddStart = 70, EvenStart = 25, OddTurn = -20, EvenTurn = -60;

    public GameObject pieceGO;
    public bool isCreate;
    public int RowCount = 20, ColumnCount = 4;

    /// <summary>From row to row. (The name is fixed.)</summary>
    public float Heigh = 4.78f;

    public float radius = 24.232f, scale = 0.6f;

    public override void OnEnable()
    {
        if (!isCreate || pieceGO == null) return;
        // The copies are switched on only once they are placed, scaled and kinematic, so physics
        // cannot push them before.
        pieceGO.SetActive(false);
        Vector3 middle = transform.position;
        for (int i = 0; i < RowCount; i++)
        {
            bool isOdd = i % 2 == 1;
            List<Vector2> points = ToolMgr.Instance.GetCirclePoint(new Vector2(middle.x, middle.z), radius, ColumnCount, isOdd ? OddStart : EvenStart);
            for (int j = 0; j < points.Count; j++)
            {
                GameObject piece = Copy(pieceGO, transform);
                piece.transform.position = new Vector3(points[j].x, middle.y + Heigh * i, points[j].y);
                piece.transform.localScale = Vector3.one * scale;
                // With 4 columns each piece turns 90 degrees further: -60, -150, -240, -330 in row
                // 0, and -20, -110, -200, -290 in row 1.
                piece.transform.localEulerAngles = new Vector3(0, (isOdd ? OddTurn : EvenTurn) - 360 / ColumnCount * j, 0);
                Util.GetChildControl<Body>(piece, "root").isKinematic = true;
                piece.SetActive(true);
            }
        }
    }
}
