namespace DrawBreak;

/// <summary>In any race: a hand for whoever has forgotten that a cart drives only while one holds.</summary>
public class HoldHint : Component
{
    const float Patience = 2.5f;

    public GameObject hand;
    float waited;

    public override void Update()
    {
        bool waits = GameManager.instance.isRunning && !UIGame.instance.guide.guiding && !Input.GetMouseButton(0);
        waited = waits ? waited + Clock.deltaTime : 0;
        hand.SetActive(waited > Patience);
    }
}
