namespace DiceMan;

/// <summary>Hangs around the ground, above the rims. The player's die falls back from it: no swipe is too long.</summary>
public class Net : Component
{
    const float BackSpeed = 5;
    const int Sound = 1;

    /// <summary>Where it hangs at the far end, the only side that is seen.</summary>
    public Transform shown;

    public override void OnTriggerEnter(Collider other)
    {
        var die = other.GetComponentInParent<Dice>();
        // The rival throws from behind it.
        if (die == null || die.diceCamp != DiceCamp.Player) return;
        Vector3 back = Board.Instance.transform.position - die.transform.position;
        die.GetComponent<Body>().velocity = (back with { y = 0 }).normalized * BackSpeed;
        DiceManManager.Instance.PlaySFX(Sound);
        Tweens.Stop(shown, jumpToEnd: true);
        shown.PunchPosition(new Vector3(0, 0, 0.8f), 0.5f, 4);
    }

    public override void OnDestroy() => Tweens.Stop(shown);
}
