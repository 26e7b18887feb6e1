/*
 * Waits for the delay, shoots at the target's body and, when the shot's callback runs, shows the
 * burst and damages first the target, then the foes around the shot.
 */
namespace ZoraVurEzororu;

/// <summary>Fires a ball that bursts.</summary>
public class Archer2ArtilleryAttack : AttackBase
{
    const float Splash = 0.6f;

    /// <summary>The muzzle.</summary>
    public Transform cannonballInitialPos;
    public GameObject cannonball, cannonballExplodeEffect;
    public float fireArrowDelay;

    public override void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk)
    {
        if (IsNone(beAttack)) return;
        After(fireArrowDelay, () => Shoot(cannonball, cannonballInitialPos, Body(beAttack), 0.06f, 5, shot =>
        {
            // The burst and the splash are both centred on the shot, not on the target.
            Explode(cannonballExplodeEffect, shot.transform.position);
            Damage(beAttack, atk);
            // Kept: also the target itself, once more.
            foreach (ICanBeAttack near in Foes(GandryToolKit.Instance.GetEnemy(shot.transform, Splash), attacker.teamColor)) Damage(near, atk);
        }));
    }
}
