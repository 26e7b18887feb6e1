namespace RiveraDazo.ZadeDud;

/// <summary>A stage of a fish's growth, or an enemy.</summary>
public struct BubbleConfig
{
    public int ID, BasicFight;

    /// <summary>The number at which it becomes the next one.</summary>
    public int evoluteNum;

    /// <summary>0 after the last stage.</summary>
    public int NextID;

    /// <summary>Of its body.</summary>
    public float Scale;

    /// <summary>Size of the box from which it drinks bubbles, and how far before the fish the box is.</summary>
    public float adsorpteRadiation, adsorpteOffset;
}
