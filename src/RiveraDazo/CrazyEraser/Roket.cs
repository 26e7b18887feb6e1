namespace CrazyEraser;

/// <summary>Changes its object into another some time after the win.</summary>
public class Roket : AfterWin
{
    const float After = 1.5f;

    public GameObject newRoket;

    protected override void Change()
    {
        if (ani != null) ani.SetTrigger("Virtory");
        if (!HasCall(nameof(showNewRoket))) CallLater(nameof(showNewRoket), After);
    }

    public void showNewRoket()
    {
        gameObject.SetActive(false);
        newRoket.SetActive(true);
    }
}
