namespace CastleRaid;

/// <summary>For first levels: shows the tips at once, and again whenever nobody digs and nobody gets on.</summary>
public class DigLesson : Component
{
    const float Patience = 7;

    float idle = Patience;
    float highest = float.NegativeInfinity;

    public override void Update()
    {
        DrawThenArmyMain main = DrawThenArmyMain.instance;
        if (main.gameController.IsGameOver || !main.gameController.FristSodier.Exists(out GrassSodier first)) return;
        idle += Clock.deltaTime;
        if (Input.GetMouseButton(0) || first.transform.position.y > highest + GrassGloabelSetting.DIG_RADIUS)
        {
            if (highest > float.NegativeInfinity) idle = 0;
            highest = first.transform.position.y;
        }
        if (idle < Patience) return;
        idle = 0;
        main.ShowTipsAWhile();
    }
}
