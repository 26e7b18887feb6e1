namespace LastPiecesEnter;

/// <summary>What a level gives and asks. Its shots are found by the level, all else by the key, which is 1000 more.</summary>
public class RefChance : RefBase
{
    public static readonly Dictionary<int, RefChance> cacheMap = new();

    public int ChangeID;

    /// <summary>Shots. (The name is fixed.)</summary>
    public int Change;

    public int Level;

    /// <summary>Of the pass height: what lies lower is knocked down. (The name is fixed.)</summary>
    public float Heigh;

    /// <summary>How hard hits push.</summary>
    public float PowerMul;

    public static RefChance GetRef(int id)
    {
        if (cacheMap.TryGetValue(id, out RefChance found)) return found;
        Log.Error("error RefChance key:" + id);
        return null;
    }

    public override string GetFirstKeyName() => nameof(ChangeID);

    public override void LoadByLine(Dictionary<string, string> _value, int _line)
    {
        base.LoadByLine(_value, _line);
        (ChangeID, Change, Level) = (GetInt(nameof(ChangeID)), GetInt(nameof(Change)), GetInt(nameof(Level)));
        (Heigh, PowerMul) = (GetFloat(nameof(Heigh)), GetFloat(nameof(PowerMul)));
    }
}
