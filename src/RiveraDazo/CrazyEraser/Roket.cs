namespace CrazyEraser;

/// <summary>Changes its object into another some time after the win.</summary>
public class Roket : Component
{
    const float After = 1.5f;

    public GameObject newRoket;
    VirtoryFlag virtoryFlag;
    Animator ani;

    public override void Start()
    {
        virtoryFlag = FindObject<VirtoryFlag>();
        ani = GetComponent<Animator>();
    }

    public override void Update()
    {
        if (!virtoryFlag.win) return;
        if (ani != null) ani.SetTrigger("Virtory");
        if (!HasCall(nameof(showNewRoket))) CallLater(nameof(showNewRoket), After);
    }

    public void showNewRoket()
    {
        gameObject.SetActive(false);
        newRoket.SetActive(true);
    }
}
