/*
 * Plays its clip once whenever a 2D collision with this object begins.
 */
namespace ZAZIzeves.Scripts.GameGUI.BonusSpin;

/// <summary>Rattles over the wheel's pins.</summary>
public class Tongue : Component
{
    public SoundClip clip;
    public SoundSource auSource;

    public override void OnCollisionEnter2D(Collision2D collision) => auSource.PlayOnce(clip);
}
