/*
 * Gives the rows of "level.json" by their id, through I.
 */
namespace ZizedOzoziru.QoppGame;

public class LevelStatic : StaticTable<LevelStatic, LevelStaticItem>
{
    protected override string fileName => "level";
}
