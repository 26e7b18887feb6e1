namespace Quenmoor;

public interface IChainOperation
{
    /// <summary>Names the chains, in the order in which they see commands.</summary>
    void InitChainPoints(List<string> names);
}
