namespace RunAndShootEnter;

/// <summary>Gold that comes without playing, by its level.</summary>
public class CoinIncomeGrowthConfig : RowTable<CoinIncomeGrowthInfo>
{
    public List<CoinIncomeGrowthInfo> _infos;
    protected override ref List<CoinIncomeGrowthInfo> rows => ref _infos;
}
