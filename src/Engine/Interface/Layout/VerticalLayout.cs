namespace Engine;

/// <summary>Places its children below one another, from the top down.</summary>
public class VerticalLayout : LineLayout
{
    protected override int along => 1;
}
