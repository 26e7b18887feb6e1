namespace RuduvOdururoEnter;

/// <summary>The strip of levels: where the player is in this town, and which one comes next.</summary>
public class SceneInfo : Component
{
    /// <summary>Levels of a town.</summary>
    const int Town = 20;

    const int Towns = 5;

    public Image currentScene, nextScene;
    public List<PointShow> points = new();
    public GameInfo game;

    public override void OnEnable() => Init();

    public void Init()
    {
        if (game == null) game = GameInfo._instance;
        int town = Math.Min(AppData.Instance.CurrentPoint / Town, Towns - 1);
        currentScene.sprite = game.sceneSprites[town];
        nextScene.sprite = game.sceneSprites[Math.Min(town + 1, Towns - 1)];
        Fresh(town * Town);
    }

    /// <param name="num">The level of the first point.</param>
    public void Fresh(int num)
    {
        List<BulletNumInfo> roads = ConfigManager.Instance.pointBulletConfig.infos;
        int here = AppData.Instance.CurrentPoint;
        for (int i = 0; i < points.Count; i++)
        {
            PointShow point = points[i];
            int level = point._index = num + i;
            // Kept: the row of the next level, so a boss is announced one point early.
            bool isBoss = level < roads.Count && roads[level].isBoss == 1, isHere = level == here, isPassed = level < here;
            point.current.SetActive(isHere);
            point.show_normal.SetActive(!isHere && !isBoss);
            point.show_boss.SetActive(!isHere && isBoss);
            point.notBoss.SetActive(isHere ? i != 0 && i % 9 == 0 : isBoss && !isPassed);
            point.passBoss.SetActive(!isHere && isBoss && isPassed);
            if (isHere) continue;
            (isBoss ? point.boss : point.normal).SetActive(isPassed);
        }
    }
}
