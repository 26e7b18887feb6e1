/*
 * Two endless tasks, one for each kind of area, wait a random time, check their count and let an
 * area grow on a free spot. A spot leaves propAreaPosList when an area takes it and returns
 * through PropAreaPosListADD, which PropArea calls when its time is over. The counts rise here and
 * fall in PoolManager.
 */
using System.Collections;

namespace DiceMan;

/// <summary>Lets areas grow on free spots, each kind in its own time.</summary>
public class PropAreaManager : MonoSingleton<PropAreaManager>
{
    static readonly CountAreaType[] countAreaTypes = [CountAreaType.Jia, CountAreaType.Jian, CountAreaType.Cheng, CountAreaType.Chu];

    /// <summary>Kept: one more than the most can be out, because an area counts only when it has grown.</summary>
    public int maxBigAreaCount, bigAreaCount, maxCountAreaCount, countAreaCount;

    /// <summary>The free spots.</summary>
    public List<Transform> propAreaPosList = new();

    public override void Start()
    {
        this.NewDelay(0.2f, () => propAreaPosList.AddRange(PoolManager.Instance.propAreaParent.GetChild(0).Cast<Transform>()));
        // Below 0 there are none in this level.
        if (maxBigAreaCount >= 0) StartTask(RandomCreatePropBigArea());
        if (maxCountAreaCount >= 0) StartTask(RandomCreatePropCountArea());
    }

    public IEnumerator RandomCreatePropBigArea()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(10, 15));
            // With a maximum of 0 one area gets out: the count 0 passes, is 1 after a second of
            // growth, and stops the next check, at least ten seconds later.
            if (bigAreaCount <= maxBigAreaCount) CreatePropBigArea();
        }
    }

    public IEnumerator RandomCreatePropCountArea()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(10, 25));
            if (countAreaCount <= maxCountAreaCount) CreatePropCountArea();
        }
    }

    public void CreatePropBigArea()
    {
        // The spots are checked before an area is borrowed, since Grow needs at least one and
        // would otherwise fail with the area already lent.
        if (propAreaPosList.Count > 0) Grow(PoolManager.Instance.GetPropArea_BigArea(), () => bigAreaCount++);
    }

    public void CreatePropCountArea()
    {
        if (propAreaPosList.Count == 0) return;
        GameObject area = PoolManager.Instance.GetPropArea_CountArea();
        area.GetComponent<CountArea>().Init(countAreaTypes[Chance.Range(0, countAreaTypes.Length)], Chance.Range(1, 5));
        Grow(area, () => countAreaCount++);
    }

    void Grow(GameObject area, Action grown)
    {
        var collider = area.GetComponent<CapsuleCollider>();
        // Until it is fully grown the area must not react to a die.
        collider.enabled = false;
        Transform place = area.transform, spot = propAreaPosList[Chance.Range(0, Math.Max(1, propAreaPosList.Count - 1))];
        propAreaPosList.Remove(spot);
        place.localScale = Vector3.zero;
        // The spot has to be the direct parent: PropArea hands back its transform.parent as the
        // free spot.
        place.SetParent(spot);
        place.localPosition = Vector3.zero;
        Tween growing = place.TweenScale(2, 1);
        // If play ends during the growth, the tween pauses, so the area is neither counted nor
        // given its collider.
        growing.OnUpdate(() => { if (DiceManManager.Instance.diceManGameState != DiceManGameState.Playing) growing.Pause(); }).OnEnd(() =>
        {
            grown();
            collider.enabled = true;
        });
    }

    /// <summary>The spot is free again in five seconds.</summary>
    public void PropAreaPosListADD(Transform _transform) => this.NewDelay(5, () => propAreaPosList.Add(_transform));
}
