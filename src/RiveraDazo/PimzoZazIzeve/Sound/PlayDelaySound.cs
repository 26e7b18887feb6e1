/*
 * Starts its object's sound source after a delay, at each enabling.
 */
namespace ZAZIzeves.Scripts;

public class PlayDelaySound : Component
{
    public float delay;

    public override void OnEnable() => GetComponent<SoundSource>().PlayDelayed(delay);
}
