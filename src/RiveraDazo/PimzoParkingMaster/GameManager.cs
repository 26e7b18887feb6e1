namespace PimzoParkingMaster;

/// <summary>Sets up the view and the ground, and sees when every spot is taken.</summary>
public class GameManager : Component
{
    const float TurnOfCoinSeconds = 4;

    /// <summary>Spots that are taken.</summary>
    public int count;

    /// <summary>All spots.</summary>
    public int totalcars;
    public int coins;

    /// <summary>Coins, and pieces of the ground.</summary>
    public GameObject[] ggg, plat;
    public GameObject obs1;
    public IngameUi UI;
    public Camera cam;

    /// <summary>The win has been told.</summary>
    public bool stop;

    public override void Start()
    {
        if (UI == null) UI = FindObject<IngameUi>();
        cam = Camera.main;
        cam.transform.SetPose(new Vector3(0, 13.25f, -1.8f), Rotation.Euler(80, 0, 0));
        plat = GameObject.FindAllWithTag("Ground");
        foreach (GameObject ground in plat.Where(g => g.name.Contains("Shadow"))) ground.transform.localScale = new Vector3(1.4f, 1, 1.4f);
        totalcars = FindObjects<FinishPoint>().Length;
        ggg = GameObject.FindAllWithTag("Coin");
        foreach (GameObject coin in ggg) coin.transform.TweenLocalRotation(new Vector3(0, -360, 0), TurnOfCoinSeconds, Turning.Added).Ease(Ease.Linear).Loop(-1);
        if (FindObject<Obstacle>().Exists(out Obstacle first)) obs1 = first.gameObject;
    }

    public override void LateUpdate()
    {
        if (stop || count <= 0 || count != totalcars) return;
        stop = true;
        Log.Info("Levelcomplete");
        UI.Levelcomplete();
    }
}
