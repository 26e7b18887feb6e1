namespace DazidAzu;

public class Fan : Component
{
    /// <summary>Of the tiniest, in metres.</summary>
    public float JumpHeight = 3;
}
