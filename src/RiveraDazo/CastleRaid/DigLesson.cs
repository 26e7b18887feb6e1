/*
 * Counts idle seconds frame by frame and asks DrawThenArmyMain for the tips when they reach
 * Patience.
 */
namespace CastleRaid;

/// <summary>Shows the tips whenever nobody digs and nobody gets on; on first levels also before anybody has dug.</summary>
public class DigLesson : Component
{
    const float Patience = 7;

    public bool fromStart = true;

    float idle;
    float highest = float.NegativeInfinity;

    public override void Start() => idle = fromStart ? Patience : 0;

    public override void Update()
    {
        DrawThenArmyMain main = DrawThenArmyMain.instance;
        if (!fromStart && !main.gameController.fristSlide) return;
        if (main.gameController.IsGameOver || !main.gameController.FristSodier.Exists(out GrassSodier first)) return;
        idle += Clock.deltaTime;
        if (Input.GetMouseButton(0) || first.transform.position.y > highest + GrassGloabelSetting.DIG_RADIUS)
        {
            // The first pass only records a height: with fromStart, idle begins at 7 and must
            // survive it, so the tips open at once. Later digging or progress restarts the count.
            if (highest > float.NegativeInfinity) idle = 0;
            highest = first.transform.position.y;
        }
        if (idle < Patience) return;
        idle = 0;
        main.ShowTipsAWhile();
    }
}
