namespace ZorarEve;

/// <summary>A ring on the ground around what the player's fighter sprays at.</summary>
public class AimMark : Component
{
    /// <summary>Metres around a fighter, a turret and a base.</summary>
    static readonly float[] sizes = [1.3f, 1.6f, 3.1f];

    public Renderer ring;

    public override void LateUpdate()
    {
        CharacterFireController player = GameManager.Instance.player;
        ring.enabled = player != null && player.aim != null && !player.isDie && !player.swimming && !GameManager.Instance.IsPauseGame();
        if (!ring.enabled) return;
        transform.position = player.aim.position;
        transform.localScale = Vector3.one * sizes[player.aim.GetComponent<ICanBeAttackedByColor>().lookForPriority - 1];
    }
}
