/*
 * Takes the area of the hero's current layer at each start, lets the subclass choose a goal in it
 * through Find, and puts that into ReturnedObject.
 */
using RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>Finds where a hero builds.</summary>
[Serializable]
public abstract class SearchTop : HeroTask
{
    public TreeVariable<GameObject> ReturnedObject = new();

    public override void OnAwake()
    {
        hero = GetComponent<PlayerHeroComponent>();
        if (hero == null) Log.Info("没有找到玩家组件==>PlayerHeroComponent");
    }

    public override void OnStart()
    {
        GameObject found = hero != null && MapBarManger.Instance.GetMapByLayer(hero.CurrentMapLayer).Exists(out MapEnterManager area) ? Find(area) : null;
        // When nothing is found the variable keeps its earlier value.
        if (found != null) ReturnedObject.value = found;
        else Log.Info("地图不正常=>" + gameObject.name);
    }

    /// <summary>
    /// Called only with a hero and an area; null means that there is no goal.
    /// </summary>
    protected abstract GameObject Find(MapEnterManager area);

    /// <summary>For an area without stairs.</summary>
    protected static GameObject Finish()
    {
        if (FindObject<GameWinTag>().Exists(out GameWinTag finish)) return finish.gameObject;
        Log.Info("地图缺少终点目标");
        Log.Info("没有目标点?????????");
        return null;
    }
}
