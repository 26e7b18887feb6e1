/*
 * Shows a rope's countdown on its bomb and plays the bomb's two ends, dropping off or bursting.
 * Init needs rope to be set, and subscribes OnRopeMove to the countdown event, which then keeps
 * the text current until OnDestroy.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>The bomb on a rope. It counts the moves of this rope.</summary>
public class Boomer : Component
{
    public Rope rope;
    public TextMesh text;
    public GameObject boomPartical, sparkPartical, boomerRope;
    public Body rig;

    public void Init(int stepCount)
    {
        // Writes the first number directly, without waiting for the event.
        OnRopeMove(stepCount);
        rig.useGravity = false;
        sparkPartical.SetActive(true);
        // It may be shown anew.
        rope.OnChangeCurrentExplosionCountdown -= OnRopeMove;
        rope.OnChangeCurrentExplosionCountdown += OnRopeMove;
    }

    public void OnRopeMove(int remainStep) => text.text = remainStep.ToString();

    /// <summary>Shows for a moment what a move of its rope will do.</summary>
    internal void CountAhead()
    {
        // Only the text changes: with 3 left it shows 2, then after 0.6 seconds reads the
        // countdown anew, so a move made meanwhile is respected.
        OnRopeMove(rope.explosionCountdown - 1);
        Tweens.Later(0.6f, () => OnRopeMove(rope.explosionCountdown)).TiedTo(gameObject);
    }

    public void BoomerJump()
    {
        boomerRope.SetActive(false);
        sparkPartical.SetActive(false);
        rig.useGravity = true;
        // VelocityChange ignores the mass.
        rig.AddForce(new Vector3(0, 2, 2), ForceMode.VelocityChange);
    }

    public void Explosion()
    {
        sparkPartical.SetActive(false);
        if (boomPartical == null) Log.Warning("No Particle");
        else
        {
            ZivaraRurizuGame.instance.PlaySound(RopeSound.etfx_explosion_slime);
            GameController.instance.main.transform.ShakePosition(new Vector3(0.2f, 0.2f, 0), 0.5f);
            // The burst is parented to the game, not to the bomb, which is switched off below and
            // would hide it.
            Destroy(Copy(boomPartical, transform.position + Vector3.back, Rotation.identity, ZivaraRurizuGame.instance.transform), 0.5f);
        }
        Log.Info("Boomwent");
        gameObject.SetActive(false);
    }

    public override void OnDestroy() => rope.OnChangeCurrentExplosionCountdown -= OnRopeMove;
}
