namespace PimzoParkingMaster;

/// <summary>A parking spot. It lights up in its colour while a car stands on it.</summary>
public class FinishPoint : Component
{
    static readonly Color dark = new(0.1603774f, 0.1490299f, 0.1490299f);

    /// <summary>Occupied.</summary>
    public bool checklevelComplete;
    public GameManager Gm;
    public int totalcars, currentcount;

    /// <summary>The spot's lamp, and its colour.</summary>
    public Material Black, color;

    /// <summary>The tag of its marker. All cars have one tag, and a long one can stand on two spots: this tells whose it is.</summary>
    string mark;

    public override void Start()
    {
        Gm = FindObject<GameManager>();
        totalcars = GameObject.FindAllWithTag("car").Length;
        Material[] materials = GetComponent<MeshRenderer>().materials;
        mark = transform.First(t => t.tag.EndsWith("Endpos")).tag;
        (color, Black) = (materials[0], materials[1]);
    }

    public override void OnTriggerStay(Collider other)
    {
        if (!checklevelComplete && IsMine(other)) Occupy(true, 1, color.color);
    }

    public override void OnTriggerExit(Collider other)
    {
        if (checklevelComplete && IsMine(other)) Occupy(false, -1, dark);
    }

    bool IsMine(Collider other) => other.body != null && other.tag == tag && other.body.GetComponent<PathCar>().Exists(out PathCar car) && car.endTag == mark;

    void Occupy(bool isTaken, int more, Color light)
    {
        checklevelComplete = isTaken;
        currentcount = Gm.count += more;
        if (isTaken) Log.Info(Gm.count);
        Black.color = light;
    }
}
