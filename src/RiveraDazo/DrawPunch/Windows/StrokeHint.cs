namespace DrawPunchEnter;

/// <summary>
/// A hand shows the next stroke to whoever draws none: at once in the first levels, which have a lesson each, and after some
/// seconds in all others, for many begin with a later one.
/// </summary>
public class StrokeHint : Component
{
    /// <summary>Seconds without a stroke, before the first one and during the fight.</summary>
    const float FirstWait = 1.5f, Wait = 4;

    /// <summary>Seconds after a stroke in which no figure is taught: he still flies.</summary>
    const float Pause = 0.6f;

    /// <summary>Metres around the boxer that a figure hits, and for how many a circle is worth it.</summary>
    const float Reach = 3.2f;
    const int Crowd = 2;

    /// <summary>By level.</summary>
    public List<GameObject> lessons = new();

    public GameObject swipe, circle;

    float idle;

    public override void OnEnable() => Restart();

    public override void Update()
    {
        if (BattleMgr.Instance.state != BattleState.Game || PlayerMgr.Instance.isDrawing || !PlayerMgr.Instance.CanMove)
        {
            Restart();
            return;
        }
        idle += Clock.deltaTime;
        Show(Wanted());
    }

    void Restart()
    {
        idle = 0;
        Show(null);
    }

    GameObject Wanted()
    {
        bool isFirst = !PlayerMgr.Instance.IsPlayerMove;
        int lesson = LevelMgr.Instance.LogLevel - 1;
        bool isTaught = lesson >= 0 && lesson < lessons.Count;
        // A figure is shown where it hits somebody; the way there is a stroke like any other.
        if (isTaught && lessons[lesson] != swipe && idle > Pause && Near() > 0) return lessons[lesson];
        if (isTaught && isFirst) return swipe;
        if (idle < (isFirst ? FirstWait : Wait)) return null;
        return Near() >= Crowd ? circle : swipe;
    }

    /// <returns>How many a figure would hit now.</returns>
    static int Near() => PlayerMgr.Instance.ItemView is not { } boxer ? 0 :
        EnemyMgr.Instance.EnemyItemViewList.Count(enemy => enemy.isUp && Vector3.Distance(enemy.BodyTR.position, boxer.BodyTR.position) < Reach);

    void Show(GameObject wanted)
    {
        foreach (GameObject hint in lessons) hint.SetActive(hint == wanted);
        swipe.SetActive(swipe == wanted);
        circle.SetActive(circle == wanted);
        // Figures are drawn around himself; the hand that swipes finds its own way.
        if (wanted == null || wanted == swipe || PlayerMgr.Instance.ItemView is not { } boxer) return;
        wanted.transform.position = CameraMgr.Instance.camera.WorldToScreenPoint(boxer.BodyTR.position) with { z = 0 };
    }
}
