namespace RuduvOdururoEnter.Constants;

/// <summary>A gun. Row n - 1 is the gun of level n.</summary>
[Serializable]
public class TankInfo
{
    public int id;
    public string name;
    public string tankPrefab;

    /// <summary>Its price in the gun shop.</summary>
    public double diamonds;
    public int bloodVolume, tankeHurt, shootingSpeed, shootingDistance;
    public float bomb;

    /// <summary>How many bullets it holds, as its panel shows.</summary>
    public int rongliang;

    /// <summary>Bullets at once, side by side.</summary>
    public int fanwei;

    /// <summary>Bullets one after the other, and the seconds between them.</summary>
    public int danshu;
    public float cd;

    /// <summary>The end of its sound's name: "SQ" for <see cref="SoundId.ShootingSQ"/>.</summary>
    public string type;

    /// <summary>In the shop at the end of a road.</summary>
    public int price;
}
