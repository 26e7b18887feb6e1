/*
 * Plays the sound SoundId.Yes through SoundManager when Yes is called.
 */
namespace RuduvOdururoEnter;

public class SoundControl : Component
{
    public void Yes() => SoundManager.Instance.Play(SoundId.Yes);
}
