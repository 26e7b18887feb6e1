namespace BrickRunnerEnter;

/// <summary>Kinds of course pieces. Their objects are called so, with the variant behind.</summary>
public enum MapCellType
{
    Pattern_Tuto, Bridge, _Pattern_Start, Pattern_Easy, Pattern_Medium, Pattern_Hard, Pattern_LONG, Pat_CORNER, Pat_DANGER, Pat_STOP, Pat_TELE,
    Pattern_BOSS, Pat_ARROW_Easy, Pat_ARROW_LONG, Pat_APPEAR,
}
