namespace Ostrel.Battle;

/// <summary>Which model a hero has.</summary>
[ScriptSlots, Serializable]
public class CardRelate
{
    public int heroID = -1;
    public string heroName = "";

    /// <summary>Templates of the model and of its configuration.</summary>
    public GameObject card, config;
}
