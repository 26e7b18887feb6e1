namespace ThePuppyDeteclive;

/// <summary>Names the three props of a template. They act through events.</summary>
public class PropManager : Component
{
    public BasePropFunc Freeze, Erase, ResetTimer;
}
