using RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>Stands where the player would go on building, and tells how many bars he still lacks for this stairway.</summary>
public class StairSign : Component
{
    const float Ahead = 0.9f, Above = 1.5f;

    public GameObject lack, go;
    public TextMesh number;

    StairwayTag stairway;
    MapEnterManager area;
    PlayerHeroComponent player;
    PlayerMoveComponent steps;
    bool hasBegun;
    int shown = -1;

    public override void Start()
    {
        stairway = GetComponentInParent<StairwayTag>();
        area = stairway.transform.parent.GetComponentInChildren<MapEnterManager>();
        player = GameObject.FindWithTag("MainPlayer").GetComponent<PlayerHeroComponent>();
        steps = player.GetComponent<PlayerMoveComponent>();
    }

    public override void LateUpdate()
    {
        bool isRunning = GameApplicationManager.Instance.GameIsRunning;
        hasBegun |= isRunning;
        HalfPaceTag next = stairway.HalfPaceTags.Find(step => step.GetColorType() != player.ColorType);
        // Where he is stopped, a thought over his head says the same.
        bool isSeen = next != null && steps.refusal != stairway && isRunning == hasBegun && Math.Max(player.CurrentMapLayer, 1) == area.MapLayerNumber;
        int lacking = isSeen ? stairway.Lacking(player) : -1;
        if (isSeen) transform.SetPose(next.transform.position + new Vector3(0, Above, Ahead), Camera.main.transform.rotation);
        if (lacking == shown) return;
        shown = lacking;
        number.text = lacking.ToString(System.Globalization.CultureInfo.InvariantCulture);
        lack.SetActive(lacking > 0);
        go.SetActive(lacking == 0);
    }
}
