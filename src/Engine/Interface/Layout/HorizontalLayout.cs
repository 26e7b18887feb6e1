namespace Engine;

/// <summary>Places its children side by side, from left to right.</summary>
public class HorizontalLayout : LineLayout
{
    protected override int along => 0;
}
