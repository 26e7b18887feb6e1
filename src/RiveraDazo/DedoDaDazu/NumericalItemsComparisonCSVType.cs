namespace DedoDaDazu;

/// <summary>What a code on a board stands for.</summary>
public class NumericalItemsComparisonCSVType
{
    public string Number { get; set; }
    public PropName PropName { get; set; }
}
