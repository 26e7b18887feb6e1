namespace CastleRaid;

/// <summary>Marks what an object is.</summary>
public class DTAType : Component
{
    public DTAEntityType entityType;
}
