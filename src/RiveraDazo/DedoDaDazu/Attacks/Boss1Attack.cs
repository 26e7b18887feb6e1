/*
 * Copies the missile at the attacker after delayShowEffect, slides it along one axis to the
 * target, then destroys it and shows the hit spark.
 */
namespace DedoDaDazu;

/// <summary>Hurls something straight at the target.</summary>
public class Boss1Attack : AttackBase
{
    const float FlightSeconds = 0.4f;

    public GameObject attackEffectPrefab;
    public float delayShowEffect;

    public override void Attack(Character attacker, Character beAttack) => After(delayShowEffect, () =>
    {
        Transform missile = Copy(attackEffectPrefab, transform.position, Rotation.identity, transform).transform;
        missile.localScale = GetComponentInParent<Character>().model.localScale * 2;
        Vector3 to = beAttack.transform.position, way = to - missile.position;
        // The longer way picks the axis: a way of (3, -1) gives 0, so x alone moves and y stays as
        // it was.
        int axis = Math.Abs(way.x) > Math.Abs(way.y) ? 0 : 1;
        if (axis == 1) missile.right = Vector3.up;
        missile.TweenPositionAxis(axis, to[axis], FlightSeconds).Ease(Ease.Linear).OnEnd(() =>
        {
            Destroy(missile.gameObject);
            PlayerHitEffect(beAttack);
        });
    });
}
