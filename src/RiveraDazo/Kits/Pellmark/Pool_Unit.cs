namespace Pellmark.Pool;

/// <summary>Something that a pool lends.</summary>
public interface Pool_Unit
{
    Pool_UnitState state();
    void setParentList(object parentList);

    /// <summary>Gives itself back.</summary>
    void restore();
}
