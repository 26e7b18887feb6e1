/*
 * Ends the round through loseCallBack when something tagged "tag2" hits the head during play; that
 * callback also makes the head's capsule a trigger, ending its solid contacts.
 */
using vusk.MiniGameBase;

namespace BuildingBlocks;

/// <summary>What falls on it ends the walk.</summary>
public class BearHead : Component
{
    public override void Start() => GameManager.Instance.loseCallBack += () => GetComponent<CapsuleCollider2D>().isTrigger = true;

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (!collision.gameObject.CompareTag("tag2") || GameManager.Instance.state != E_GameState.game) return;
        MiniVibration.PlayEmphasis(0.3f, 0.3f);
        GameManager.Instance.loseCallBack();
    }
}
