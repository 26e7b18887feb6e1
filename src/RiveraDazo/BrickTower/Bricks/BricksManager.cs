using System.Collections;
using RiveraDazo.Kits;

namespace BrickTower;

/// <summary>The bricks of a match: they lie on the ground, are carried, dropped and built in, and come back from a pool.</summary>
public class BricksManager : OnlyPart<BricksManager>
{
    const int FirstBatches = 10, LaterBatches = 10, LaterBatch = 10;

    /// <summary>So many draws a brick gets for a free spot, after the first.</summary>
    const int Draws = 101;

    /// <summary>With more bricks than this in the pool the field is filled up.</summary>
    const int Spare = 100;

    /// <summary>Metres that a brick may lie outside.</summary>
    const float Edge = 0.01f;

    /// <summary>Seconds in which a brick grows on the ground. Nobody picks it up before.</summary>
    const float Growth = 0.5f;

    public GameObject pfBrick;

    /// <summary>Around the middle of the world.</summary>
    public float brickAreaSize;
    public BrickAreaType areaType;
    [NotStored] public Transform bricksParent;

    // A brick is asked for at each return, so the queue alone would be too slow.
    readonly Queue<GameObject> qBricks = new();
    readonly HashSet<GameObject> queued = new();

    [NotStored] public Color brickOriColor = DATA_Color.brickOriColor;
    [NotStored] public int qMaxCount = DATA_PARAMS.bricksPoolMaxNum;

    /// <summary>Where a brick lies, and how thick it is in a stack.</summary>
    [NotStored] public float brickPosY = DATA_PARAMS.brickSizeY, brickSizeY = DATA_PARAMS.brickThickness;
    [NotStored] public Vector3 brickScale = DATA_PARAMS.brickScale;

    /// <summary>Half the size of the space that must be free of other bricks.</summary>
    [NotStored] public Vector3 brickCheckRadius;
    [NotStored] public float brickToGroundTime = 0.7f;

    public int pooled => qBricks.Count;

    public void SetBrickAreaSize(float size) => (areaType, brickAreaSize) = (BrickAreaType.Circle, size);

    public void StartFromTGM()
    {
        qBricks.Clear();
        queued.Clear();
        bricksParent = FindGameObject.FindTarget(transform, DATA_NAME.NAME_BrickParent);
        for (int i = 0; i < qMaxCount; i++) BrickPool_Recycle(NewBrick());
        brickCheckRadius = pfBrick.GetComponent<BoxCollider>().size * brickScale.x;
        StartTask(SpawnInBatches(FirstBatches, qMaxCount / FirstBatches, 0.25f));
        StartTask(Restock());
    }

    GameObject NewBrick() => Copy(pfBrick, Vector3.zero, Rotation.identity, bricksParent);

    IEnumerator SpawnInBatches(int batches, int count, float apart)
    {
        for (int i = 0; i < batches; i++)
        {
            if (i > 0) yield return Moment.Seconds(apart);
            SpawnBricks(count);
        }
    }

    IEnumerator Restock()
    {
        while (true)
        {
            yield return Moment.Seconds(2.5f);
            int spare = 0;
            foreach (Transform brick in bricksParent)
                if (!brick.gameObject.activeSelf) spare++;
            if (spare > Spare) yield return SpawnInBatches(LaterBatches, LaterBatch, 0.35f);
        }
    }

    public GameObject BrickPool_Get()
    {
        if (!qBricks.TryDequeue(out GameObject brick))
        {
            Log.Info("池已用光，生成新物体一个");
            brick = NewBrick();
        }
        queued.Remove(brick);
        brick.SetActive(true);
        return brick;
    }

    /// <summary>Takes a brick back, and each that lies on it.</summary>
    public void BrickPool_Recycle(GameObject brick)
    {
        if (queued.Contains(brick)) return;
        while (brick.transform.childCount > 0) BrickPool_Recycle(brick.transform.GetChild(0).gameObject);
        Tweens.Stop(brick.transform);
        if (qBricks.Count > qMaxCount)
        {
            // At once: who counts its neighbours must not find it any more.
            brick.transform.SetParent(null);
            Destroy(brick);
            return;
        }
        brick.SetActive(false);
        brick.GetComponent<Collider>().enabled = false;
        BrickPool_PreRecycle(brick);
        qBricks.Enqueue(brick);
        queued.Add(brick);
        brick.transform.localScale = Vector3.zero;
    }

    /// <summary>For a brick that is on its way into a tower.</summary>
    public void BrickPool_PreRecycle(GameObject brick) => brick.transform.SetParent(bricksParent);

    public void SpawnBricks(int count)
    {
        for (int i = 0; i < count; i++)
        {
            GameObject brick = BrickPool_Get();
            if (FindSpot(brick)) StartTask(Grow(brick));
            else BrickPool_Recycle(brick);
        }
        if (areaType != BrickAreaType.Circle) return;
        // Bricks are drawn in a square. The farthest tower stands right on the edge, and what flies into it is no brick of the field.
        for (int i = bricksParent.childCount - 1; i >= 0; i--)
        {
            Transform brick = bricksParent.GetChild(i);
            if (brick.gameObject.activeSelf && brick.position.magnitude > brickAreaSize + Edge) BrickPool_Recycle(brick.gameObject);
        }
    }

    bool FindSpot(GameObject brick)
    {
        Transform place = brick.transform;
        for (int draw = 0; draw <= Draws; draw++)
        {
            place.SetPose(new Vector3(Chance.Range(-brickAreaSize, brickAreaSize), brickPosY, Chance.Range(-brickAreaSize, brickAreaSize)), Rotation.Euler(0, Chance.Range(0f, 360f), 0));
            // Bricks alone have their layer.
            if (!Physics.Touches(Probe.Box(place.position, brickCheckRadius), Data_LAYER.LAYER_Brick)) return true;
        }
        return false;
    }

    IEnumerator Grow(GameObject brick)
    {
        SetOriginColor(brick.GetComponent<Renderer>());
        brick.transform.TweenScale(brickScale, Growth);
        yield return Moment.Seconds(Growth);
        if (!queued.Contains(brick)) brick.GetComponent<Collider>().enabled = true;
    }

    public void SetOriginColor(Renderer renderer) => Paint.Give(renderer, brickOriColor);

    public void BrickDropToGround(Transform brick)
    {
        SetOriginColor(brick.GetComponent<Renderer>());
        StartTask(Fall(brick));
    }

    /// <summary>Drops all that is carried as one stack.</summary>
    /// <param name="bricks">The hand, which stays, and all below it.</param>
    public void BrickDropToGround(List<Transform> bricks) => DropStack(bricks.GetRange(1, bricks.Count - 1));

    /// <summary>Drops the top of what is carried as one stack.</summary>
    public void BrickDropToGround(Transform hand, int count) =>
        DropStack([.. Enumerable.Range(hand.childCount - count, count).Select(hand.GetChild)]);

    void DropStack(List<Transform> bricks)
    {
        Transform lowest = bricks[0];
        foreach (Transform brick in bricks)
        {
            // One may still be on its way into the hand.
            Tweens.Stop(brick);
            SetOriginColor(brick.GetComponent<Renderer>());
            if (brick == lowest) continue;
            brick.SetParent(lowest);
            brick.rotation = Rotation.identity;
        }
        StartTask(Fall(lowest));
        CheckBricksGroupDistance(lowest);
    }

    IEnumerator Fall(Transform brick)
    {
        Tweens.Stop(brick);
        brick.SetParent(bricksParent);
        brick.TweenLocalPositionAxis(1, brickPosY, brickToGroundTime);
        yield return Moment.Seconds(brickToGroundTime);
        if (brick != null && !queued.Contains(brick.gameObject)) brick.GetComponent<Collider>().enabled = true;
    }

    /// <summary>Closes the gaps of a stack. Bricks that were on their way into the hand lie below their neighbours.</summary>
    /// <param name="lowest">The others are its children, from below.</param>
    public void CheckBricksGroupDistance(Transform lowest)
    {
        for (int i = 0; i < lowest.childCount; i++)
        {
            Transform brick = lowest.GetChild(i);
            float below = (i == 0 ? lowest : lowest.GetChild(i - 1)).position.y;
            if (MathF.Abs(brick.position.y - below) > brickSizeY) brick.position = lowest.position + Vector3.up * (brickSizeY * (i + 1));
        }
    }

    /// <summary>Whether bricks may lie where somebody with this tag stands. (The spelling is fixed.)</summary>
    public bool CheckAvailabelAreaByTag(string tag) => tag != DATA_TAG.TAG_Player && !DATA_TAG.TAG_Enemies.Contains(tag);

    /// <summary>Takes bricks and power-ups out of something solid.</summary>
    public void Clear(BoxCollider solid)
    {
        foreach (Collider one in Physics.Overlap(Shape(solid), Data_LAYER.LAYER_Brick | Data_LAYER.LAYER_Props).OrderBy(one => one.transform.siblingIndex))
        {
            if (one.tag == DATA_TAG.TAG_Brick) BrickPool_Recycle(one.gameObject);
            else if (one.tag == DATA_TAG.TAG_Acc || one.tag == DATA_TAG.TAG_Magnet || one.tag == DATA_TAG.TAG_Heart) Destroy(one.gameObject);
        }
    }

    public static Probe Shape(BoxCollider box)
    {
        Vector3 scale = box.transform.lossyScale;
        return Probe.Box(box.transform.TransformPoint(box.center), new Vector3(box.size.x * scale.x, box.size.y * scale.y, box.size.z * scale.z) / 2, box.transform.rotation);
    }
}
