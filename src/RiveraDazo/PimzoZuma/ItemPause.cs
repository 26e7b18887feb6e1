namespace vuskPimzoZadiEnter;

/// <summary>Holds the chains for a while.</summary>
public class ItemPause : Item
{
    public override void DoTask()
    {
        base.DoTask();
        MainController.instance.PauseByItem();
        EndFlight();
    }
}
