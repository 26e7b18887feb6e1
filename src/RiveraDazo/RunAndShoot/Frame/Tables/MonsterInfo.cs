namespace RunAndShootEnter;

[Serializable]
public class MonsterInfo : IRow<MonsterInfo>
{
    /// <summary>Before the level makes them stronger.</summary>
    public int index, hp, attack;

    /// <summary>Seconds between two attacks. (The name is fixed.)</summary>
    public float intertval;
    public string dec = "";

    public int key => index;

    public static MonsterInfo Parse(List<string> cells) =>
        new() { index = int.Parse(cells[0]), hp = int.Parse(cells[1]), attack = int.Parse(cells[2]), intertval = float.Parse(cells[3]), dec = cells[4] };
}
