namespace RunAndShootEnter;

/// <summary>Praise for a long row of strikes; one picture for each length.</summary>
public class ShowInspireTipUI : Component
{
    public Graphic[] images;
}
