namespace DedoDaDazu;

/// <summary>Draws the bow and lets an arrow fly.</summary>
public class ArcherAttack : AttackBase
{
    /// <summary>The arrow leaves the bow here.</summary>
    public Transform arrowInitialPos;
    public GameObject arrow;

    /// <summary>The arrow that lies in the bow.</summary>
    public GameObject arrowAnimation;
    public float fireArrowDelay;

    public override void Attack(Character attacker, Character beAttack)
    {
        var nocked = arrowAnimation.GetComponent<Renderer>();
        nocked.enabled = true;
        After(fireArrowDelay, () =>
        {
            nocked.enabled = false;
            Shoot(arrow, arrowInitialPos, beAttack.transform.position + new Vector3(0, 0.3f, 0), 0.5f, 6, _ => PlayerHitEffect(beAttack));
        });
    }
}
