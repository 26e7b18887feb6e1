namespace AttackHole;

/// <summary>The level's list of weapons: a child for each kind that lies there, with its name and tag, in rising order.</summary>
public class Weapons : Component
{
    public enum weaponlevel { Bullet, Grapeshot, Darts, SpikyBall, Grenade, Bomb, Gun, Gasoline }

    /// <summary>Size levels of the hole, and what it can swallow from then on.</summary>
    public static Dictionary<int, string> WeaponCanDownList = new();

    /// <summary>How many kinds the level has.</summary>
    public static int nweaponcount;

    /// <summary>Their names, each with 1.</summary>
    public static Dictionary<string, int> WeaponTypeList = new();

    public override void Awake()
    {
        GameManager.Getinstance.weapons = this;
        WeaponCanDownList.Clear();
        foreach (WeaponKind kind in WeaponKind.All) WeaponCanDownList[kind.size] = kind.name;
    }

    public override void Start()
    {
        nweaponcount = transform.childCount;
        GameManager.Getinstance.canvasmanager.AttackButton();
        WeaponTypeList.Clear();
        foreach (Transform entry in transform) WeaponTypeList[entry.name] = 1;
    }

    /// <summary>The kind of an entry, from 0.</summary>
    public int Checkweapon(int i) => WeaponKind.Of(transform.GetChild(i).tag) is var kind and >= 0 ? kind : i;
}
