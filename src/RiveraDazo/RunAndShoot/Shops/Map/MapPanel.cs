namespace RunAndShootEnter;

/// <summary>The player's gold, on the map.</summary>
public class MapPanel : Component
{
    public Label goldText;

    public override void OnEnable() => goldText.text = Common.ConvertIntToString(CurrencyMgr.Instance.GetGold);
}
