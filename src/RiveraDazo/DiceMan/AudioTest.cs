/*
 * Sets the shared bgmVolume to 1 whenever the component is enabled.
 */
namespace DiceMan;

public class AudioTest : Component
{
    public override void OnEnable() => DiceManEnter.bgmVolume = 1;
}
