/*
 * Scatters pooled coins inside a closed spline. FromData, or a spline change with autoUpdate set,
 * leads to Gen, which removes the old coins, draws places and turns from a seeded Chance and
 * starts one Spawn task per coin. Spawn takes the coin from the pool, hides it and shows it after
 * a short random wait.
 */
using System.Collections;
using RiveraDazo.Kelbrin.Vorrik;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>Fills the area within a closed spline with coins: the same ones at the same places each time.</summary>
public class SplineSetPrefabs : SplineComputeObject
{
    const string Pool = "Coin";

    public bool isInActiveCoin;
    public int rndSeed;

    /// <summary>Between any two coins.</summary>
    public float minDistance = 0.5f;

    /// <summary>How much smaller than the spline the area is.</summary>
    public float offset;
    public int genCount;
    public GameObject prefab;
    [NotStored] public List<GameObject> instances = new();
    public PolygonCollider2D polygonCollider2D;

    /// <summary>Around the area, in the object's own space.</summary>
    [NotStored] public Rect rect;

    public override void Start() => VorqGame.RegisterOnAsyncInited(() => VorqGame.WarmPool(Pool, prefab, genCount));

    public void GenNewSeed() => rndSeed = Chance.Range(0, int.MaxValue);

    public override void ToData() => ClearGen();

    public override void FromData()
    {
        ClearGen();
        user.spline.Rebuild();
        Gen();
    }

    public override void OnSplineChanged() { if (autoUpdate) Gen(); }

    public void ClearGen()
    {
        foreach (GameObject one in instances) if (one != null) VorqGame.DestroyVorq(one);
        instances.Clear();
        // The list is not stored, so coins that are children but missing from it are caught here;
        // true includes inactive ones, such as those still waiting in Spawn.
        foreach (KelbrinLevel_Coin coin in GetComponentsInChildren<KelbrinLevel_Coin>(true)) VorqGame.DestroyVorq(coin.gameObject);
        polygonCollider2D.points = [Vector2.zero];
    }

    public void Gen()
    {
        if (prefab == null) return;
        ClearGen();
        user.spline.closed = true;
        polygonCollider2D.isTrigger = true;
        var area = new FillArea(user.spline, transform, offset);
        polygonCollider2D.points = area.outline;
        rect = area.rect;

        // Nobody else's luck changes by this.
        Chance.State before = Chance.state;
        Chance.Seed(rndSeed);
        // The test given to Draw compares squares: with minDistance 0.5, a place (0.3, 0.3) away
        // from another gives 0.18, below 0.25, and is rejected; (0.4, 0.4) gives 0.32 and passes.
        var places = new List<Vector2>();
        for (int i = 0; i < genCount; i++)
        {
            (Vector3 at, float size) = area.Draw(place => !places.Exists(other => (other - place).sqrMagnitude < minDistance * minDistance));
            places.Add(at);
            Rotation turn = Chance.rotation;
            VorqGame.WarmPool(Pool, prefab, genCount);
            StartTask(Spawn(at, turn, size));
        }
        // An exit between seeding and this line would leave all other users of Chance on the
        // seeded sequence.
        Chance.state = before;
    }

    IEnumerator Spawn(Vector3 place, Rotation turn, float size)
    {
        GameObject made = VorqGame.PoolObject(Pool, place, turn, transform);
        made.transform.localScale = Vector3.one * size;
        KelbrinLevel_Coin coin = made.GetComponent<KelbrinLevel_Coin>();
        coin.OnGen();
        made.SetActive(false);
        instances.Add(made);
        yield return Wait.Seconds(Chance.Range(0.15f, 0.5f));
        // ClearGen may have destroyed the coin during the wait.
        if (made == null) yield break;
        made.SetActive(true);
        if (isInActiveCoin) coin.SetAsInActive(true, true, false);
    }
}
