using System.Collections;

namespace BrickTower;

/// <summary>Where a bot runs.</summary>
public partial class EnemyManager
{
    /// <summary>So many draws he takes for a brick on the wanted side.</summary>
    const int Draws = 100;

    /// <summary>Metres to a wall at which he turns aside, and half of what he looks for. Less than his own half width: a sweep does not see a wall in which it begins, and he would run against it for ever.</summary>
    const float Short = 1.2f, HalfWidth = 0.25f;

    /// <summary>Seconds after which a brick that he did not reach is not worth it. He may be running round and round it.</summary>
    const float Patience = 7.01f;

    [NotStored] public float searchBrickRadius = 40;

    /// <summary>Seconds of each turn.</summary>
    [NotStored] public float lookSpeed = 0.7f;

    /// <summary>The steps of the states that move, and the look for walls, which changes a direction.</summary>
    [NotStored] public Action GOTO_SelfTower, GOTO_TargetBrick;
    [NotStored] public Func<Vector3, Vector3> DetectObstancle;

    /// <summary>The last search: bricks, their distances, and the one that was chosen.</summary>
    [NotStored] public List<Transform> nearBricks = new(), tempNearBricks = new();
    [NotStored] public Transform tempBrick;
    [NotStored] public List<float> nearDis = new();
    [NotStored] public int recordCount;

    /// <summary>Leaves out bricks that are not worth the danger. Without it he takes any.</summary>
    [NotStored] public Func<List<Transform>, List<Transform>> Choose;

    [NotStored] public RayHit headHit, rayHeadHit;

    /// <summary>Zero is none.</summary>
    [NotStored] public Vector3 targetBrickPos;

    /// <summary>(The spelling is fixed.)</summary>
    [NotStored] public BoxCollider tartgetBoxColl;

    /// <summary>A draw of 0 or more means one side, one below the other.</summary>
    [NotStored] public Vector2 chooseV = new(-1, 1);
    [NotStored] public bool avoidingTower;

    /// <summary>How far he looks for towers on his way home.</summary>
    [NotStored] public float detectDis = 3;
    [NotStored] public Ray toBrickRay;

    /// <summary>When he set out for the present target.</summary>
    float since;

    /// <summary>Along walls he keeps to one side, until they end: 1 has the wall on the left.</summary>
    int wallSide;

    bool Either() => VectorUtils.Random(chooseV) >= 0;

    public void GoNearBrick()
    {
        if (tartgetBoxColl == null) TargetFarthest();
        if (targetBrickPos == Vector3.zero || (tartgetBoxColl != null && !tartgetBoxColl.enabled) || Clock.time - since > Patience) TargetFarthest();
        Vector3 way = targetBrickPos - bodyCenter.position;
        toBrickRay = new Ray(bodyCenter.position, way);
        if (Physics.Raycast(toBrickRay, out headHit, way.magnitude + 1) && headHit.collider.GetComponent<Tower>() != null)
        {
            if (headHit.collider is not SphereCollider) TargetSide(Either() ? FSM_SearchType.backward : Either() ? FSM_SearchType.left : FSM_SearchType.right);
            // He keeps out of the range of the player's archers.
            else if (headHit.collider.tag == DATA_TAG.TAG_Player) TargetSide(Either() ? FSM_SearchType.left : FSM_SearchType.right);
        }
        Run(targetBrickPos);
        if ((targetBrickPos - transform.position).magnitude < 0.5f) targetBrickPos = Vector3.zero;
    }

    void TargetFarthest()
    {
        since = Clock.time;
        Transform brick = SearchNearBrick();
        if (brick == null) return;
        Target(brick);
        tartgetBoxColl = brick.GetComponent<BoxCollider>();
    }

    void TargetSide(FSM_SearchType side)
    {
        Transform brick = SearchNearBrick(side);
        if (brick != null) Target(brick);
    }

    void Target(Transform brick) => targetBrickPos = new Vector3(brick.position.x, 0, brick.position.z);

    void ListBricks()
    {
        nearBricks.Clear();
        foreach (Transform brick in BricksManager.Instance.bricksParent)
            if (brick.GetComponent<Collider>().enabled && (brick.position - transform.position).magnitude < searchBrickRadius) nearBricks.Add(brick);
        if (Choose is not null) nearBricks = Choose(nearBricks);
    }

    /// <summary>Kept: the farthest brick, in spite of the name. So he crosses the field, and gathers what lies on his way.</summary>
    public Transform SearchNearBrick()
    {
        ListBricks();
        nearDis.Clear();
        foreach (Transform brick in nearBricks) nearDis.Add((brick.position - transform.position).magnitude);
        recordCount = nearBricks.Count;
        return tempBrick = recordCount == 0 ? null : nearBricks[nearDis.IndexOf(nearDis.Max())];
    }

    /// <summary>Any brick on one side, seen from the middle of the world.</summary>
    public Transform SearchNearBrick(FSM_SearchType searchType)
    {
        ListBricks();
        if (nearBricks.Count == 0) return null;
        Vector3 here = transform.position;
        for (int draw = 0; draw < Draws; draw++)
        {
            tempBrick = nearBricks[Chance.Range(0, nearBricks.Count)];
            bool isNear = Vector3.Dot(here, tempBrick.position) >= 0;
            float turn = Vector3.Cross(here, tempBrick.position).y;
            bool isWrong = searchType switch
            {
                FSM_SearchType.backward => isNear,
                FSM_SearchType.left => isNear && turn < 0,
                FSM_SearchType.right => isNear && turn > 0,
                _ => false,
            };
            if (!isWrong) break;
        }
        return tempBrick;
    }

    public void GoTower()
    {
        if (avoidingTower) return;
        Vector3 way = thisEnemyTower.position - transform.position;
        // Only a rival's tower itself turns him aside, neither the range around it nor his own.
        if (Physics.Raycast(bodyCenter.position, way.normalized, out rayHeadHit, detectDis, Data_LAYER.LAYER_Tower, triggers: false)
            && rayHeadHit.collider.GetComponent<Tower>() != null && rayHeadHit.collider.tag != enemyTag)
        {
            Log.Info("IE: avoid tower");
            StartTask(IEAvoid_GotoTower(Vector3.Dot(transform.position, rayHeadHit.transform.position) > 0));
            return;
        }
        Run(thisEnemyTower.position);
    }

    public void Run(Vector3 target)
    {
        Vector3 here = transform.position, way = new(target.x - here.x, 0, target.z - here.z);
        transform.TweenLookAt(here + DetectObstancle(way), lookSpeed);
        body.velocity = transform.forward * moveSpeed;
    }

    /// <summary>Where to run instead when a wall is close ahead, or a tower that he does not mean to reach.</summary>
    public Vector3 DetectObstacleInShortDistance(Vector3 way)
    {
        if (!Physics.Sweep(Probe.Sphere(bodyCenter.position, HalfWidth), way.normalized, out RayHit wall, MathF.Min(Short, way.magnitude), Data_LAYER.LAYER_Tower, triggers: false)
            || (currState != EnemyState.ToPickUpBrick && wall.collider.GetComponent<Tower>() != null))
        {
            wallSide = 0;
            return way;
        }
        Vector3 along = Vector3.Cross(Vector3.up, wall.normal);
        if (wallSide == 0) wallSide = Vector3.Dot(along, way) >= 0 ? 1 : -1;
        return (along * wallSide + wall.normal * 0.2f) * 3;
    }

    public IEnumerator IEAvoid_GotoTower(bool goRight)
    {
        avoidingTower = true;
        // The turns that he has begun would bring him back to the tower.
        Tweens.Stop(transform);
        transform.TweenRotation(new Vector3(0, goRight ? -90 : 90, 0), 0.3f, Turning.Added);
        for (float counter = 0; counter < 1; counter += 0.02f)
        {
            yield return Wait.PhysicsStep;
            if (isDead) yield break;
            body.velocity = transform.forward * moveSpeed;
        }
        yield return null;
        avoidingTower = false;
    }
}
