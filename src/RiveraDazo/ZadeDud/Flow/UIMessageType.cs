namespace RiveraDazo.ZadeDud;

public enum UIMessageType
{
    UpdateDisplay = 1001,

    /// <summary>A lesson has refused a tap.</summary>
    EatFishShowTouch = 9002,

    /// <summary>The first touch of a level.</summary>
    HasInput,
}
