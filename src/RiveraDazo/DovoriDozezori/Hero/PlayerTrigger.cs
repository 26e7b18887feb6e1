/*
 * Answers the hero's trigger contacts by tag: grenades blast, even after game over, while items
 * hurt him or turn.
 */
namespace DovoriDozezoriEnter;

/// <summary>On the hero's body: what he runs into.</summary>
public class PlayerTrigger : Component
{
    public PlayerControl playerControl;

    public override void OnTriggerEnter(Collider other)
    {
        PlayerControl player = PlayerControl.instance;
        Transform parent = other.transform.parent;
        if (other.tag == "Grenade" && parent != null && parent.GetComponent<AiBullet>().Exists(out AiBullet grenade)) grenade.Blast(true);
        if (other.tag != "ItemObs" || player.gameOver) return;
        if (other.GetComponent<ItemObs>().Exists(out ItemObs own))
        {
            // Damage equal to his present hit points, but a shield still takes its part: at 100
            // with a shield of 30, 70 go through and 30 remain.
            if (own.itemObsType == ItemObsType.ItemObs1) player.ReduceBloodVolume(player.bloodVolume);
            else if (own.itemObsType == ItemObsType.ItemObs2) own.Turn();
        }
        if (parent != null && parent.GetComponent<ItemObs>().Exists(out ItemObs saw) && saw.itemObsType == ItemObsType.ItemObs0) player.ReduceBloodVolume(player.bloodVolume);
    }
}
