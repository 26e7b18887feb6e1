/*
 * Adds a volley of bolts to the plain blow. Start lays the bolts to rest and notes their places,
 * so it must run before Attack, which reads oriPos and oriRotate by the same index as arrows.
 * Attack puts the bolts back, and if there is a target starts Volley, which sends them off one by
 * one through Fire. A bolt in flight reports what it touches to Hit, which deals the damage and
 * lays that bolt to rest.
 */
using System.Collections;

namespace ZoraVurEzororu;

/// <summary>Strikes as all do, and looses a volley of bolts straight ahead, each at the first that it meets.</summary>
public class Archer2SiegeCrossbowAttack : AttackBase
{
    const int ShownTogether = 3, ShownAtFirst = 4;
    const float Interval = 0.05f, Metres = 7, Speed = 3;

    /// <summary>Twelve bolts, in the order in which they fly.</summary>
    public List<Transform> arrows = new();

    /// <summary>Where each rests.</summary>
    [NotStored] public List<Vector3> oriPos = new();
    [NotStored] public List<Rotation> oriRotate = new();

    /// <summary>Of the last swing; bolts that still fly have it, too.</summary>
    [NotStored] public float atk;
    [NotStored] public CharacterBase attackerCharacter;
    public float fireArrowDelay;

    public override void Start()
    {
        foreach (Transform bolt in arrows)
        {
            Rest(bolt);
            oriPos.Add(bolt.localPosition);
            oriRotate.Add(bolt.localRotation);
            // The loop gives each handler its own bolt, so Hit knows which one to lay to rest.
            bolt.GetComponent<AttackOnCollision>().OnOnCollision += touch => Hit(bolt, touch.collider);
        }
    }

    /// <summary>No bolt of an earlier life hangs in the air.</summary>
    public override void Init() => arrows.ForEach(Rest);

    static void Rest(Transform bolt)
    {
        Tweens.Stop(bolt);
        bolt.gameObject.SetActive(false);
        bolt.GetComponent<Body2D>().kind = BodyKind.Static;
        bolt.GetComponent<BoxCollider2D>().enabled = false;
        bolt.GetComponent<AttackOnCollision>().isOpen = false;
    }

    void Hit(Transform bolt, Collider2D met)
    {
        // An ally, or a thing that cannot be struck, leaves the bolt open, so it may still hit
        // someone farther on.
        if (!met.TryGetComponent(out ICanBeAttack struck) || struck.teamColor == attackerCharacter.teamColor) return;
        struck.BeAttack(gameObject, atk, false, false);
        Rest(bolt);
    }

    public override void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk)
    {
        base.Attack(attacker, beAttack, atk);
        (this.atk, attackerCharacter) = (atk, attacker);
        bool hasTarget = !IsNone(beAttack);
        foreach ((int i, Transform bolt) in arrows.Index())
        {
            // A flight still under way would drag the bolt off the place where the next line puts
            // it.
            Tweens.Stop(bolt);
            (bolt.localPosition, bolt.localRotation) = (oriPos[i], oriRotate[i]);
            bolt.GetComponent<AttackOnCollision>().ATK = atk;
            // With a target, bolts 0 to 3 lie ready at once and Volley shows the rest; without
            // one, all are shown and none flies.
            bolt.gameObject.SetActive(!hasTarget || i < ShownAtFirst);
        }
        if (hasTarget) StartTask(Volley());
    }

    IEnumerator Volley()
    {
        yield return Wait.Seconds(fireArrowDelay);
        for (int i = 0; i < arrows.Count; i++)
        {
            // With twelve bolts, i = 0, 3, 6 and 9 show bolts 0-2, 3-5, 6-8 and 9-11. Math.Min
            // shortens the last group when the count is no multiple of three.
            if (i % ShownTogether == 0) arrows.Slice(i, Math.Min(ShownTogether, arrows.Count - i)).ForEach(bolt => bolt.gameObject.SetActive(true));
            Fire(arrows[i]);
            yield return Wait.Seconds(Interval);
        }
    }

    void Fire(Transform bolt)
    {
        var touch = bolt.GetComponent<AttackOnCollision>();
        touch.isOpen = true;
        // Units look left; the player's are turned round.
        Vector3 end = bolt.position - transform.right * Metres;
        // The end was taken from the unit's axis, not the bolt's, so levelling the bolt does not
        // bend its path.
        bolt.localRotation = Rotation.identity;
        bolt.GetComponent<Body2D>().kind = BodyKind.Dynamic;
        bolt.GetComponent<BoxCollider2D>().enabled = true;
        // Seven metres at speed 3 take about 2.33 seconds; a bolt that meets no foe by then is
        // hidden and closed here.
        bolt.TweenPosition(end, Metres / Speed).Ease(Ease.Linear).OnEnd(() =>
        {
            bolt.gameObject.SetActive(false);
            touch.isOpen = false;
        });
    }
}
