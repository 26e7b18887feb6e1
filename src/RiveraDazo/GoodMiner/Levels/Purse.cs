namespace GoodMiner;

/// <summary>Fills up with the money of the level until it holds what is wanted.</summary>
public class Purse : BaseMonoBehaviour
{
    public Image filled;

    public override void Start()
    {
        AddEvent(typeof(EventConfig.RefreshLevelEvent), _ => Refresh());
        Refresh();
    }

    void Refresh()
    {
        DataManager data = GI.Data;
        filled.TweenFill(data.TargetMoney > 0 ? Maths.Clamp01((float)data.LevelMoney / data.TargetMoney) : 0, 0.4f);
    }
}
