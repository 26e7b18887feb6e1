using RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>Finds the nearest bar of the hero's colour. Where there is none it asks for some, and the variable stays as it was.</summary>
[Serializable]
public class SearchAction : HeroTask
{
    public TreeVariable<GameObject> ReturnedObject = new();

    public override void OnStart()
    {
        base.OnStart();
        if (FindObject<GameWinTag>() == null)
        {
            Log.Info("没有终点？");
            return;
        }
        Bar nearest = MapBarManger.Instance.GetByLayer(hero.CurrentMapLayer).Where(bar => bar != null && !bar.IsUsed && bar.GetColor() == hero.ColorType)
            .MinBy(bar => (bar.transform.position - transform.position).sqrMagnitude);
        if (nearest != null) ReturnedObject.value = nearest.gameObject;
        else MapBarManger.Instance.GeneratorByLayerAndColor(hero.CurrentMapLayer, hero.ColorType);
    }
}
