namespace RiveraDazo.TinyFish;

/// <summary>One fish in play.</summary>
public class FishEntity : Entity
{
    public string fishID;
    public int fishType;

    /// <summary>Of its template and its pool.</summary>
    public string name;
    public int initValue;

    /// <summary>Below 0 it swims to the left.</summary>
    public int speed;
    public int scall;
    public List<int> textPosition;
    public int lifeTime;

    /// <summary>Nothing fills it.</summary>
    public CsvFish csvFish;
    public bool isMain;
    public int sordLayer;

    /// <summary>The player's growth.</summary>
    public int currentValue;

    /// <summary>Where it was first seen.</summary>
    public Vector3 createPosition;

    /// <summary>It is shy, and turns away from the player.</summary>
    public bool isAuto;

    /// <summary>1 to 3: the upper, middle and lower lane. 0 is the player.</summary>
    public int fishStorey;
    public bool isEat;

    public void InitFromCsv(CsvFish row)
    {
        (fishID, fishType, name, initValue) = (row.fishID, row.fishType, row.name, row.initValue);
        (speed, scall, textPosition, lifeTime) = (row.speed, row.scall, [.. row.textPosition], row.lifeTime);
    }

    /// <summary>The same fish, not eaten yet.</summary>
    public FishEntity copyEntity()
    {
        var copy = (FishEntity)MemberwiseClone();
        copy.isEat = false;
        return copy;
    }
}
