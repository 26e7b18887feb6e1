namespace CastleRaid;

/// <summary>The hand of the tips screen: it digs from the first soldier to the first foe, over and over.</summary>
public class DigHint : Component
{
    /// <summary>As long as the hand's own clip.</summary>
    const float Seconds = 1.4f;

    public Transform hand;
    float began;
    Vector3 from, to;

    public override void OnEnable() => Begin();

    void Begin()
    {
        GrassGameController controller = DrawThenArmyMain.instance.gameController;
        if (!controller.FristSodier.Exists(out GrassSodier soldier) || !controller.FristEnemy.Exists(out GrassEnemy foe)) return;
        began = Clock.time;
        from = controller.MainCamera.WorldToScreenPoint(soldier.transform.position);
        to = controller.MainCamera.WorldToScreenPoint(foe.transform.position);
    }

    public override void LateUpdate()
    {
        if (Clock.time - began >= Seconds) Begin();
        float share = (Clock.time - began) / Seconds;
        hand.position = Vector3.Lerp(from, to, share * share * (3 - 2 * share));
    }
}
