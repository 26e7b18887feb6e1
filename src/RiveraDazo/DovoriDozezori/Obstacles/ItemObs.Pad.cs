using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>A pad finds out once where it sends the hero.</summary>
public partial class ItemObs
{
    /// <summary>The outermost cells.</summary>
    const float Side = 3;

    /// <summary>The way in which a pad points, by its quarter turns.</summary>
    static readonly int[] pointed = [3, 0, 2, 1];

    public int moveDirection;
    public Vector3[] directionList = Facing.Ways;

    /// <summary>Of what the pad points at.</summary>
    public float desObst = 1;
    public Rotation turnQu = Rotation.identity;
    public Vector3 endPoint, upR = new(0, 0.3f, 0);

    bool knowsExit;

    IEnumerator FindExitSoon()
    {
        yield return Wait.Seconds(0.4f);
        FindExit();
    }

    void FindExit()
    {
        if (knowsExit) return;
        knowsExit = true;
        int quarter = Obstacles.QuarterTurn(transform);
        if (quarter >= 0) moveDirection = pointed[quarter];
        // Where there is no room he stays on it.
        endPoint = transform.position;
        turnQu = Rotation.Euler(0, Facing.Turns[moveDirection], 0);
        if (!Ray(transform.position + upR, out RayHit hit) || Vector3.Distance(transform.position, hit.point) < 1) return;
        if (hit.gameObject.GetComponent<ObstaclesBox>().Exists(out ObstaclesBox box)) desObst = box.desObst;
        if (hit.gameObject.tag == nameof(Obst.Obstacle)) endPoint = Facing.Before(moveDirection, hit.point, hit.transform.position, desObst);
        else if (hit.gameObject.tag == nameof(Obst.Boundary))
            endPoint = moveDirection switch
            {
                0 => new(-Side, 0, hit.point.z),
                1 => new(Side, 0, hit.point.z),
                _ => Facing.Before(moveDirection, hit.point, hit.point, 0.75f),
            };
    }

    bool Ray(Vector3 from, out RayHit hit) => Physics.Raycast(from, directionList[moveDirection], out hit, 100, DatasInfo.instance.layerMask);

    /// <summary>The hero has stepped on it.</summary>
    public void Turn()
    {
        // He may be here before it has looked.
        FindExit();
        PlayerControl player = PlayerControl.instance;
        player.obstacles = null;
        if (Ray(transform.position, out RayHit hit) && hit.gameObject.GetComponent<ObstaclesBox>().Exists(out ObstaclesBox box) && box.obstacles != null && box.obstacles.canBeBumped)
            player.obstacles = box.obstacles;
        player.moveObj.transform.position = transform.position;
        player.QuMoveObj(turnQu);
        player.endPoint = endPoint;
        // He may be so fast that he has reached the wall behind it in the same frame.
        player.moveBoolIng = true;
        player.PlayAnim(AnimName.Walk, false);
    }
}
