/*
 * Extends the shared level panels so that completing also hides levelfail.
 */
namespace PimzoParkingMaster;

/// <inheritdoc/>
public class GameUI : LevelPanels
{
    public GameObject levelfail;

    public override void Complete()
    {
        base.Complete();
        levelfail.SetActive(false);
    }
}
