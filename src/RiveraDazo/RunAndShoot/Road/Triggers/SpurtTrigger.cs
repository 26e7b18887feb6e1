/*
 * Kills a monster or breaks an obstacle once OnTriggerEnter has recognised the collider; other
 * code can call Die directly.
 */
namespace RunAndShootEnter;

/// <summary>Breaks when the hero runs through it at speed, or when a fire ball meets it.</summary>
public class SpurtTrigger : Component
{
    public override void OnTriggerEnter(Collider other)
    {
        if (other.gameObject.layer != Layer.Player) return;
        // Fire ball and hero share the player's layer, so the object names tell them apart and
        // have to keep these parts.
        string name = other.gameObject.name;
        if (name.Contains("Buff_FireBall") || (name.Contains("BodyColliderForward") && PlayerController.Instance.IsSuperManOrSpurt())) Die();
    }

    public void Die()
    {
        if (GetComponent<Monster>().Exists(out Monster monster))
        {
            // A monster handles its own death, so the broken effect and Destroy below are left to
            // plain obstacles.
            monster.Die(null, null, 0);
            return;
        }
        SceneGen.Drop(SceneGen.Instance.brokenEffectPrefab, transform.position + new Vector3(0, 0.5f, 0), Rotation.identity);
        SoundSys.Instance.PlaySoundByType(SoundType.BrokenObcastle);
        Destroy(gameObject);
    }
}
