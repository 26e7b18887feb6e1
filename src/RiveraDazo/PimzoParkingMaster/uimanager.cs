/*
 * Completes a level as its base does, then shows next.
 */
namespace PimzoParkingMaster;

/// <inheritdoc/>
public class uimanager : LevelPanels
{
    public GameObject next;

    public override void Complete()
    {
        base.Complete();
        next.SetActive(true);
    }
}
