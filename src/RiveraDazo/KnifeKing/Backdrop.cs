namespace KnifeKing;

/// <summary>The air behind the levels, by their hour.</summary>
public class Backdrop : Component
{
    public List<Sprite> hours = new();

    public override void OnEnable() => GetComponent<SpriteRenderer>().sprite = hours[GameData.HourOf(KnifeKingLevelEnter.Ins.levelId)];
}
