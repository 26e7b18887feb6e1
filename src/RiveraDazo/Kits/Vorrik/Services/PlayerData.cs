namespace RiveraDazo.Kits.Vorrik;

/// <summary>What a game keeps of its player.</summary>
[Serializable]
public class PlayerData
{
    public bool isCompletedTutorialOne;
}
