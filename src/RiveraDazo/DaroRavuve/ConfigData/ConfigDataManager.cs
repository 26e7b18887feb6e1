/*
 * Owns the one SheetData and fills it in Init; before that, look-ups by key answer null and lists
 * are empty.
 */
namespace vuskDaroRavuve.Scripts;

/// <summary>Where the game looks its sheets up.</summary>
public class ConfigDataManager : SingleBhv<ConfigDataManager>
{
    readonly SheetData _eeDataManager = new();

    public SheetData Datas => _eeDataManager;

    public override void Initial() => RemoveSurplus();

    public override void Init()
    {
        base.Init();
        Datas.Load();
    }
}
