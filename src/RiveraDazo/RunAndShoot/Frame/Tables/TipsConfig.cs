namespace RunAndShootEnter;

/// <summary>Advice for the card after a run.</summary>
public class TipsConfig : RowTable<TipsInfo>
{
    public List<TipsInfo> _infos;
    protected override ref List<TipsInfo> rows => ref _infos;
}
