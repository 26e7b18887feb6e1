namespace DedoDaDazu;

public partial class GandryToolKit
{
    /// <summary>The template that shows a unit; empty when the table has none. Of several rows the last one counts.</summary>
    public string GetCharacterModelName(PropName characterName) =>
        CSVManager.Instance.characterNameModelComparisonCsvTypes.FindLast(row => row.CharacterName == characterName)?.ModelName ?? "";
}
