using RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>
/// Lets the player through a door once the stairway's top step is his. Others' steps carry him too, so he could wait below the
/// last one until a rival lays it, and be first without a bar. It stands on a layer that only his own steps feel.
/// </summary>
public class StairGuard : Component
{
    StairwayTag stairway;
    PlayerHeroComponent player;

    public override void Start()
    {
        stairway = GetComponentInParent<StairwayTag>();
        player = GameObject.FindWithTag("MainPlayer").GetComponent<PlayerHeroComponent>();
    }

    // It does not close again: he may stand in it.
    public override void Update()
    {
        if (stairway.HalfPaceTags[^1].GetColorType() == player.ColorType) gameObject.SetActive(false);
    }
}
