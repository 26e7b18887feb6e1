namespace LastPiecesEnter;

/// <summary>The shots that are left of a level.</summary>
public class ChangeInfo(RefChance row)
{
    int changeCount;

    public RefChance CurRefChance { get; } = row;
    public int CurChangeCount { get => changeCount; set => changeCount = value; }

    public void SetData() => changeCount = CurRefChance.Change;
    public void ClearData() => changeCount = 0;
}
