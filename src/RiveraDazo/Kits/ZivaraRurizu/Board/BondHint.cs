namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>
/// Until the first move likenesses fly to and fro between what belongs together: a key and the padlock that it opens, a plug and
/// the place that wants its colour, a plug and the bomb that counts its moves.
/// </summary>
public class BondHint : Component
{
    const float Pause = 1.1f, Flight = 1.2f;

    Transform likeness;
    float next;

    /// <summary>How many have flown: all take their turn.</summary>
    int flown;

    public override void Update()
    {
        if (ZivaraRurizuGame.instance.moves > 0 || RopeManager.instance.ropes.Values.Any(rope => rope.curRodState == RopeState.unplugged))
        {
            if (likeness != null) Destroy(likeness.gameObject);
            (next, flown) = (Clock.time + Pause, 0);
        }
        else if (Clock.time >= next && Bonds().ToArray() is { Length: > 0 } bonds)
        {
            next = Clock.time + Flight + Pause;
            (GameObject thing, Transform goal, Action reached) = bonds[flown++ % bonds.Length];
            Fly(thing, goal, reached);
        }
    }

    static IEnumerable<(GameObject thing, Transform goal, Action reached)> Bonds()
    {
        foreach (Rope rope in RopeManager.instance.ropes.Values)
        {
            if (rope.Key.activeInHierarchy && LockManager.instance.curLocker.Exists(out Lock padlock)) yield return (rope.Key, padlock.transform, null);
            if (rope.explosionCountdown >= 1) yield return (rope.grip, rope.boomer.transform, rope.boomer.CountAhead);
            if (!rope.IsSameColor()) yield return (rope.grip, PlugPlacesManager.instance.plugPlaces.Values.First(place => place.colorID == rope.colorID).transform, null);
        }
    }

    void Fly(GameObject original, Transform goal, Action reached)
    {
        likeness = Copy(original, transform).transform;
        likeness.position = original.transform.position + Vector3.back * 0.3f;
        likeness.localScale = original.transform.lossyScale;
        var color = new MaterialBlock();
        original.GetComponentInChildren<MeshRenderer>().GetBlock(color);
        likeness.GetComponentInChildren<MeshRenderer>().SetBlock(color);
        GameObject flying = likeness.gameObject;
        Tweens.Sequence()
            .Append(likeness.TweenScale(likeness.localScale * 1.5f, 0.3f))
            .Append(likeness.TweenPosition(goal.position + Vector3.back * 0.6f, Flight - 0.3f).Ease(Ease.QuadInOut))
            .OnEnd(() =>
            {
                Destroy(flying);
                if (goal == null) return;
                goal.PunchScale(new Vector3(0.35f, 0.35f, 0.35f), 0.5f);
                reached?.Invoke();
            })
            .TiedTo(flying);
    }
}
