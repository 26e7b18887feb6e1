namespace RunAndShootEnter;

/// <summary>What players read. The client gives the texts of its language.</summary>
public partial class RunAndShootEnter
{
    /// <summary>A new floor begins: its number.</summary>
    public string floor = "FLOOR {0}";
}
