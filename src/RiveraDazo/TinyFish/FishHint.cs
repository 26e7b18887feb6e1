namespace RiveraDazo.TinyFish;

/// <summary>A hand that pulls the fish towards the nearest meal, until the player has had one. While he plays it is away.</summary>
public class FishHint : Component
{
    /// <summary>Seconds after a touch.</summary>
    const float Pause = 2.5f;

    /// <summary>Seconds of a pull, as long as the hand's clip; it moves between these shares of them.</summary>
    const float Pull = 1.4f, Leaves = 0.2f, Arrives = 0.85f;

    public GameObject hand;
    public Camera fishCamera;

    /// <summary>When it comes next, or came last.</summary>
    float due;
    FishArmature player, meal;

    public override void OnEnable()
    {
        due = Clock.time + 0.5f;
        hand.SetActive(false);
    }

    public override void LateUpdate()
    {
        if (Input.touchCount > 0) due = Clock.time + Pause;
        float share = (Clock.time - due) / Pull;
        if (share > 1) due = Clock.time;
        if (share is < 0 or > 1)
        {
            hand.SetActive(false);
            return;
        }
        if (!hand.activeSelf)
        {
            player = transform.root.GetComponentInChildren<MainFish>();
            meal = player != null ? Nearest() : null;
        }
        if (meal == null) return;
        hand.SetActive(true);
        float way = Maths.SmoothStep(0, 1, (share - Leaves) / (Arrives - Leaves));
        Vector3 tip = Vector3.Lerp(player.transform.position, meal.transform.position, way);
        hand.transform.localPosition = ((Rectangle)transform).SeenAt(tip, fishCamera, fishCamera);
    }

    /// <summary>To the player, among those in the picture.</summary>
    FishArmature Nearest()
    {
        Vector3 middle = fishCamera.transform.position;
        bool IsSeen(Vector3 at) => MathF.Abs(at.x - middle.x) < 3.8f && MathF.Abs(at.y - middle.y) < 6;
        return FishControll.Instance.fishArmatures.Where(fish => IsSeen(fish.transform.position)).MinBy(fish => Vector3.Distance(fish.transform.position, player.transform.position));
    }
}
