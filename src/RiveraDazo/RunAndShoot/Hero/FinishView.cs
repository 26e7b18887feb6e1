using System.Collections;

namespace RunAndShootEnter;

/// <summary>The view of the finish: he turns round to the player and cheers.</summary>
public class FinishView : Component
{
    public override void OnEnable() => StartTask(Cheer());

    static IEnumerator Cheer()
    {
        // First he stops.
        yield return null;
        PlayerController.Instance.GuideWithPlayerStand("Victory");
    }
}
