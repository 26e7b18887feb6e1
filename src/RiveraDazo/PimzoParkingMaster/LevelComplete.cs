/*
 * Draws its random verdict through the base, and loads the following scene.
 */
namespace PimzoParkingMaster;

/// <inheritdoc/>
public class LevelComplete : Verdict
{
    public void Next() => Scenes.Load(Scenes.active.number + 1);
    public void PrivacyPolicy() { }
}
