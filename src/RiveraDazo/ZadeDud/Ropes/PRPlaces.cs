namespace RiveraDazo.ZadeDud;

/// <summary>Where the player begins, where he leaves, or where the boss sees him.</summary>
public class PRPlaces : MoveByGrid
{
    public PlaceType PlaceType = PlaceType.None;
}
