/*
 * Gives the rows of "config.json" by their id, through I.
 */
namespace ZizedOzoziru.QoppGame;

public class ConfigStatic : StaticTable<ConfigStatic, ConfigStaticItem>
{
    protected override string fileName => "config";
}
