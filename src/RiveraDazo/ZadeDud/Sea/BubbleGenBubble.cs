/*
 * Scatters bubbles inside a spline, in one of two ways. In a run, SetTarget draws the places once
 * into genDataList, and Update lends bubbles from the pool for them when the player comes near and
 * returns them when he leaves. Gen and GenNoCor instead create bubbles at once and keep them in
 * instances. Both ways call Outline first, because Draw needs its area, and draw within Seeded.
 */
using System.Collections;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>A field of bubbles within a closed spline. It is the same each time, and stands in the sea only while the player is near.</summary>
public class BubbleGenBubble : BubbleSplineObject
{
    /// <summary>To the side, from the player.</summary>
    const float Sight = 30;

    public int rndSeed;

    /// <summary>Between bubbles that stand already; 0 for none.</summary>
    public float minDistance = 0.5f;

    /// <summary>From the spline, inward.</summary>
    public float offset;

    /// <summary>In the sea only half of them come.</summary>
    public int genCount;
    public GameObject bubble;
    /// <summary>
    /// Filled by Gen and GenNoCor; Draw measures minDistance against these.
    /// </summary>
    [NotStored] public List<GameObject> instances = new();
    public PolygonCollider2D polygonCollider2D;
    FillArea area;
    [NotStored] public Transform Target;
    [NotStored] public bool isGened;
    /// <summary>
    /// The field's place when SetTarget was called. Update measures from here, so the field must be
    /// in position before that call.
    /// </summary>
    Vector2 tempPos;
    /// <summary>
    /// Place and size stay for the whole run; the bubble in each entry is there only while it is
    /// lent.
    /// </summary>
    [NotStored] public List<GenObjectData> genDataList = new();

    public override void OnValidate()
    {
        base.OnValidate();
        if (polygonCollider2D == null) polygonCollider2D = GetComponent<PolygonCollider2D>();
    }

    public override void Awake() => OnValidate();

    public override void OnSplineChanged() { if (autoUpdate) Gen(); }

    public override void FromData()
    {
        // The old bubbles go first, and the spline is rebuilt before Gen takes its outline.
        ClearGen();
        spline.Rebuild();
        Gen();
    }

    public override void ToData() => ClearGen();

    public void GenNewSeed() => rndSeed = Chance.Range(0, int.MaxValue);

    void Outline()
    {
        Spline line = spline;
        // An open line encloses nothing, so it is closed before the area is made.
        if (!line.closed)
        {
            line.closed = true;
            line.Rebuild();
        }
        polygonCollider2D.isTrigger = true;
        area = new FillArea(line, transform, offset);
        polygonCollider2D.points = area.outline;
    }

    (Vector3 place, float size) Draw() =>
        area.Draw(place => minDistance <= 0 || !instances.Exists(other => Vector2.Distance(other.transform.position, place) < minDistance));

    /// <summary>Draws as the seed wants it, and leaves the chances of all others alone.</summary>
    void Seeded(Action draw)
    {
        Chance.State before = Chance.state;
        Chance.Seed(rndSeed);
        draw();
        Chance.state = before;
    }

    /// <summary>The player, whose nearness fills the field.</summary>
    public void SetTarget(Transform trans)
    {
        Target = trans;
        isGened = false;
        tempPos = transform.position;
        // Halves on each call, rounding down: 101 gives 50, and a second call would leave 25. So
        // it is called once for a field.
        genCount /= 2;
        StorePos();
    }

    public void StorePos()
    {
        genDataList = new();
        Outline();
        Seeded(() =>
        {
            for (int i = 0; i < genCount; i++)
            {
                (Vector3 place, float size) = Draw();
                genDataList.Add(new GenObjectData(place, false, Vector3.one * size, null));
            }
        });
    }

    public override void Update()
    {
        if (Target == null) return;
        // Only the distance to the side counts. At exactly 30 neither branch runs and the field
        // stays as it is.
        float distance = MathF.Abs(Target.position.x - tempPos.x);
        if (distance < Sight && !isGened)
        {
            gameObject.SetActive(true);
            NewGen();
        }
        else if (distance > Sight && isGened) NewClear();
    }

    GameObject Lend(Vector3 place, Vector3 scale)
    {
        // The pool is found by the prefab's name, the same kind of key that BubbleGameMgr uses to
        // warm it.
        GameObject one = VorqGame.PoolObject(bubble.name, place, Rotation.identity, transform);
        one.transform.localScale = scale;
        return one;
    }

    public void NewGen()
    {
        // Every stored place gets a bubble, even where one was swallowed before, so a field that
        // the player leaves and visits again is full.
        foreach (GenObjectData data in genDataList)
        {
            GameObject one = data.ob = Lend(data.pos, data.scale);
            data.isActive = true;
            // A pooled bubble may have been swallowed earlier: BubbleFakeFly switched off its
            // collider and physics, and would still sit on it.
            if (one.TryGetComponent(out CircleCollider2D circle)) circle.enabled = true;
            if (one.TryGetComponent(out Body2D body)) body.simulated = true;
            if (one.TryGetComponent(out BubbleFakeFly flight)) Destroy(flight);
        }
        isGened = true;
    }

    public void NewClear()
    {
        foreach (GenObjectData data in genDataList)
        {
            VorqGame.ReturnObject(data.ob);
            // The pool may lend this bubble to another field, so this one must not hold on to it.
            data.ob = null;
        }
        isGened = false;
    }

    /// <summary>Fills the field now, with one bubble in each step of the physics.</summary>
    public void Gen()
    {
        if (bubble == null) return;
        ClearGen();
        Outline();
        // Kept: only the first bubble follows the seed.
        Seeded(() => StartTask(GenOneByOne()));
        polygonCollider2D.enabled = false;
    }

    IEnumerator GenOneByOne()
    {
        for (int i = 0; i < genCount; i++)
        {
            (Vector3 place, float size) = Draw();
            // Added before the next draw, so that the next bubble keeps its distance from this
            // one.
            instances.Add(Lend(place, Vector3.one * size));
            yield return Wait.PhysicsStep;
        }
    }

    /// <summary>Fills the field now; each bubble shows after a moment of its own.</summary>
    public void GenNoCor()
    {
        if (bubble == null) return;
        ClearGen();
        Outline();
        // Places, sizes and delays all come from the seeded row of chances, so one more draw in
        // the loop would change the bubbles after it.
        Seeded(() =>
        {
            for (int i = 0; i < genCount; i++)
            {
                (Vector3 place, float size) = Draw();
                GameObject one = Lend(place, Vector3.one * size);
                // Hidden until its delay of 0.15 to 0.5 seconds is over.
                one.SetActive(false);
                instances.Add(one);
                Tweens.Later(Chance.Range(0.15f, 0.5f), () => one.SetActive(true)).TiedTo(one);
            }
        });
        polygonCollider2D.enabled = false;
    }

    public void ClearGen()
    {
        foreach (GameObject one in instances) VorqGame.DestroyVorq(one);
        instances.Clear();
        // Bubbles that are children but not in instances are only switched off, not destroyed.
        foreach (CircleCollider2D one in GetComponentsInChildren<CircleCollider2D>(true)) one.gameObject.SetActive(false);
        polygonCollider2D.points = [Vector2.zero];
    }

    void Simulate(bool isOn)
    {
        // Expects a Body2D beside each circle collider.
        foreach (CircleCollider2D one in GetComponentsInChildren<CircleCollider2D>(true)) one.GetComponent<Body2D>().simulated = isOn;
    }

    public void OpenBubblePhysic() => Simulate(true);
    public void CloseBubblePhysic() => Simulate(false);

    public override void OnDestroy()
    {
        // Lent bubbles are children of the field and would be destroyed with it, so both lists go
        // back to the pool first.
        foreach (GenObjectData data in genDataList) VorqGame.ReturnObjectWithOutDestroy(data.ob);
        foreach (GameObject one in instances) VorqGame.ReturnObjectWithOutDestroy(one);
        base.OnDestroy();
    }
}
