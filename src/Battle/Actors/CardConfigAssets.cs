namespace Ostrel.Battle;

/// <summary>The models of all heroes; scripts read it.</summary>
[ScriptSlots]
public class CardConfigAssets : DataAsset
{
    public List<CardRelate> RelateList = new();
}
