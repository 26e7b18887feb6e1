namespace RunAndShootEnter;

/// <summary>How many strikes came in a row.</summary>
public class ShowComboUI : Component
{
    /// <summary>(The name is fixed.)</summary>
    public GameObject comBoFire;
    public Label numT;
}
