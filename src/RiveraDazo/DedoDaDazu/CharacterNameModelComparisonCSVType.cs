namespace DedoDaDazu;

/// <summary>Which template shows a unit. Weapons are named after it, too.</summary>
public class CharacterNameModelComparisonCSVType
{
    public PropName CharacterName { get; set; }
    public string ModelName { get; set; }
}
