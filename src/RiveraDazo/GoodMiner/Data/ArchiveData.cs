namespace GoodMiner;

/// <summary>What is kept of the player's data. The names are those of the file.</summary>
public class ArchiveData
{
    public string version;
    public int money, prop1, prop2, prop3, prop4;
    public bool freePP, freeAM;

    /// <summary>Always false; older clients ask for it.</summary>
    public bool hasPassGuide;
}
