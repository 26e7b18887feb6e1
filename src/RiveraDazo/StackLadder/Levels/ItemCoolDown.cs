namespace StackLadderEnter;

/// <summary>How many other groups come before this one may come again.</summary>
public class ItemCoolDown
{
    public int count;
}
