namespace PinBall;

/// <summary>The board. Its long side is z: the player's balls fly forward, the opponent's back.</summary>
public class Map : BaseEntity
{
    const float Shown = 1.5f, ShowTime = 0.35f;

    bool isShootingBall;
    Player selfPlayer;
    MultipleDoorController _multipleDoorController;
    public Transform pushPlate;

    /// <summary>Shows with the hint where the plate has to go.</summary>
    public GameObject way;

    public Transform PushPlate => pushPlate;
    public bool IsShootingBall { get => isShootingBall; set => isShootingBall = value; }

    public override void Awake()
    {
        isShootingBall = false;
        selfPlayer = GetComponent<Player>();
        _multipleDoorController = GetComponentInChildren<MultipleDoorController>();
    }

    public override void Start()
    {
        StartRandomMultipleDoor(PlayerType.Real);
        StartRandomMultipleDoor(PlayerType.Ai);
    }

    public void StartShootSelfBall()
    {
        isShootingBall = true;
        selfPlayer.StartShootBall();
    }

    public void StartRandomMultipleDoor(PlayerType side)
    {
        List<Transform> doors = _multipleDoorController.OnRandomDoor(side);
        foreach (Transform door in doors)
        {
            door.gameObject.SetActive(true);
            door.localScale = Vector3.one;
            // Who is quick has fired before the first doors were there.
            door.TweenScale(Shown, ShowTime).OnEnd(() => isShootingBall = selfPlayer.hasBalls);
            // The cannon still points where the old ones were.
            if (side == PlayerType.Real) door.GetComponent<MultipleDoor>().Flash();
        }
    }

    public void HideDoors()
    {
        _multipleDoorController.HideDoors(PlayerType.Ai);
        _multipleDoorController.HideDoors(PlayerType.Real);
    }

    public void RecycleBall(Transform ball) => _multipleDoorController.RecycleBall(ball);
    public void IngoreBall(Transform ball) => _multipleDoorController.IngoreBall(ball);
}
