namespace RiveraDazo.ZadeDud;

/// <summary>Says why a rope could not be dropped there.</summary>
public class PRTutPanel : Component
{
}
