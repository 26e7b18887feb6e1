/*
 * Links a point to its neighbours once, in Start, by rays along its own axes, and from then on
 * keeps track of who stands on it through trigger events. When the player comes in, PlayerEnter
 * goes out with the point itself, so receivers can read its neighbours and its enemy.
 * GetEnemyFontPoint looks at what lies between two points and picks where a leap at the enemy
 * ends.
 */
namespace NumberDuelEnter;

/// <summary>A place on the board. Its name says where neighbours are: "1-0-1-0" has one before it and one to its left.</summary>
public class PointInfo : Component
{
    static readonly string[] directions = ["Forward", "Back", "Left", "Right"];

    public bool IsPlayerBirthPoint;
    public EnemyMgr EnemyInfo;
    public Transform ForwardPoint, BackPoint, LeftPoint, RightPoint;
    public LayerMask PointMask, TileMask;
    public bool playerIn;
    public Collider pointCol;

    public override void Start()
    {
        pointCol = GetComponent<Collider>();
        PointMask = LayerMask.GetMask("Water");
        TileMask = LayerMask.GetMask("Default");
        // Needs at least four parts, in the order of directions: "0-1-0-1" looks back and right,
        // and ForwardPoint and LeftPoint stay null.
        string[] flags = name.Split('-');
        for (int i = 0; i < directions.Length; i++)
            if (flags[i] == "1") FindNextPoint(directions[i]);
    }

    public void FindNextPoint(string dir)
    {
        Vector3 way = dir switch { "Forward" => transform.forward, "Back" => -transform.forward, "Left" => -transform.right, _ => transform.right };
        // Sees only the points' layer, so tiles and figures in between do not stop it; Start must
        // set PointMask before. On a miss the neighbour stays null.
        if (!Physics.Raycast(transform.position, way, out RayHit hit, 1000, PointMask)) return;
        Transform next = hit.collider.transform;
        switch (dir)
        {
            case "Forward": ForwardPoint = next; break;
            case "Back": BackPoint = next; break;
            case "Left": LeftPoint = next; break;
            default: RightPoint = next; break;
        }
    }

    /// <summary>Before the enemy on a neighbour, where one leaps from.</summary>
    public Transform GetEnemyFontPoint(Transform nextPointTF)
    {
        Vector3 way = nextPointTF.position - transform.position;
        RayHit[] hits = Physics.RaycastAll(new Ray(transform.position, way), way.magnitude, TileMask);
        if (hits.Length == 0) return nextPointTF;
        // RaycastAll promises no order, so the distances to the target decide.
        RayHit best = hits[0];
        foreach (RayHit hit in hits)
            if (hit.collider.tag == "BattleTitle" && Vector3.Distance(hit.point, nextPointTF.position) < Vector3.Distance(best.point, nextPointTF.position)) best = hit;
        return best.collider.transform;
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag == "Player")
        {
            playerIn = true;
            Send.SendMsg(SendType.PlayerEnter, this);
            // Only after the message: a receiver that runs during the call still finds the enemy
            // here.
            EnemyInfo = null;
        }
        else if (other.tag == "Enemy") EnemyInfo = other.GetComponentInParent<EnemyMgr>();
    }

    public override void OnTriggerExit(Collider other)
    {
        if (other.tag == "Player") playerIn = false;
    }
}
