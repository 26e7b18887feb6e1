namespace RiveraDazo.DadUderu;

/// <summary>Metres between neighbouring places of the board: to the side, from layer to layer, and towards the player.</summary>
public static class ZM_Config
{
    public const float modifierX = 0.845f, modifierY = 0.5f, modifierZ = 0.838f;
}
