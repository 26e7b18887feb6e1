namespace RunAndShootEnter;

/// <summary>What players read. The client gives the texts of its language.</summary>
public partial class RunAndShootEnter
{
    /// <summary>For rows of 5, 10, 20, 40, 60, 100, 150 and more strikes.</summary>
    public string praise = "Nice!|Great!|Super!|Awesome!|Amazing!|Unstoppable!|Legendary!|Godlike!";
    /// <summary>A new floor begins: its number.</summary>
    public string floor = "FLOOR {0}";
}
