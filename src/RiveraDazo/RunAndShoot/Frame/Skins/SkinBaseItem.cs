namespace RunAndShootEnter;

/// <summary>One thing that the hero can wear.</summary>
[Serializable]
public class SkinBaseItem
{
    public enum SkinType { PlayBody = 1, Gun, Trailing }

    /// <summary>How one comes by it.</summary>
    public enum GetSkinType { GoldBuy = 1, PassLevel, Boss, Vedio = 10, Box = 20 }

    public SkinType skinType = SkinType.PlayBody;
    public GetSkinType getSkinType = GetSkinType.GoldBuy;
    public int skinId;
}
