namespace ThePuppyDeteclive;

/// <summary>Shows the park as it looks in the season of the level.</summary>
public class Season : Component
{
    const int LevelsEach = 5;

    public List<Sprite> pictures = new();

    public override void Start() => GetComponent<SpriteRenderer>().sprite = pictures[(GamePlayParams.LevelIndex - 1) / LevelsEach % pictures.Count];
}
