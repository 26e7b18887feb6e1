/*
 * Gives the rows of "weapongrow.json", searched by weapon and level.
 */
namespace ZizedOzoziru.QoppGame;

public class WeapongrowStatic : StaticTable<WeapongrowStatic, WeapongrowStaticItem>
{
    protected override string fileName => "weapongrow";
}
