namespace RiveraDazo.ZadeDud;

/// <summary>Size and place of something that a fish has.</summary>
[Serializable]
public struct FishSize
{
    public Vector2 size, offset;
}
