/*
 * Waits for fireArrowDelay, then shoots the ball at a point 0.3 above where the target stands at
 * that moment; the burst takes the place of the usual hit spark.
 */
namespace DedoDaDazu;

/// <summary>Fires a ball that bursts.</summary>
public class Archer2ArtilleryAttack : AttackBase
{
    /// <summary>The muzzle.</summary>
    public Transform cannonballInitialPos;
    public GameObject cannonball, cannonballExplodeEffect;
    public float fireArrowDelay;

    public override void Attack(Character attacker, Character beAttack) => After(fireArrowDelay, () =>
        Shoot(cannonball, cannonballInitialPos, beAttack.transform.position + new Vector3(0, 0.3f, 0), 0.06f, 5, shot => Explode(cannonballExplodeEffect, shot.transform.position)));
}
