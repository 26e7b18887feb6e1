/*
 * Flies a collected coin to the counter on the interface, shrinking it with each physics step, and
 * removes it one second after it touches another collider tagged Coin.
 */
namespace PimzoParkingMaster;

/// <summary>A coin that a car ran over: it shrinks and flies to the counter.</summary>
public class COINS : Component
{
    const float Speed = 10, Shrinks = 1.05f, Depth = 5;

    public IngameUi UI;
    public GameManager GM;

    /// <summary>It has reached the counter.</summary>
    public bool colldied;
    public bool colli;
    public GameObject[] nums;

    public override void Start()
    {
        UI = FindObject<IngameUi>();
        GM = FindObject<GameManager>();
        // Ends the endless turning that GameManager gave this transform.
        Tweens.Stop(transform);
    }

    public override void FixedUpdate()
    {
        transform.localScale /= Shrinks;
        Vector3 counter = UI.coinspos.position;
        // The counter is a screen point, so its place in the world, 5 in front of the camera, is
        // worked out anew each step.
        Vector3 goal = UI.cam.ScreenToWorldPoint(new Vector3(counter.x, counter.y, Depth));
        transform.position = Vector3.MoveTowards(transform.position, goal, Speed * Clock.deltaTime);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (colldied || other.tag != "Coin") return;
        colldied = true;
        Destroy(gameObject, 1);
    }
}
