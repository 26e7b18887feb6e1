namespace AttackHole;

/// <summary>Below the ground: counts what has fallen. It feeds the hole, and is there to throw later.</summary>
public class GetScore : Component
{
    /// <summary>Experience that has not become a level yet.</summary>
    [NotStored] public float fExp;

    /// <summary>What is there to throw.</summary>
    [NotStored] public int nBullet, nGrapeshot, nDarts, nSpikyBall, nGrenade, nBomb, nGun, nGasoline;

    /// <summary>All experience of this level.</summary>
    [NotStored] public float fprogress;

    /// <summary>Experience that the first player level takes; each further one takes as much more.</summary>
    const int LevelStep = 10;

    static GameManager game => GameManager.Getinstance;

    public override void Awake() => game.getScore = this;

    public override void Start()
    {
        fExp = fprogress = 0;
        for (int kind = 0; kind < WeaponKind.All.Length; kind++) Stock(kind) = 0;
    }

    /// <summary>How many of a kind there are.</summary>
    public ref int Stock(int kind)
    {
        switch (kind)
        {
            case 0: return ref nBullet;
            case 1: return ref nGrapeshot;
            case 2: return ref nDarts;
            case 3: return ref nSpikyBall;
            case 4: return ref nGrenade;
            case 5: return ref nBomb;
            case 6: return ref nGun;
            default: return ref nGasoline;
        }
    }

    public override void Update()
    {
        PlayerMove hole = game.playerMove;
        if (hole.fPlayerLevel == 0) hole.fPlayerLevel = 1;
        else if (fExp >= LevelStep * hole.fPlayerLevel)
        {
            fExp -= LevelStep * hole.fPlayerLevel;
            hole.PlayerLevelUp();
        }
    }

    public override void OnTriggerEnter(Collider other)
    {
        int kind = WeaponKind.Of(other.tag);
        if (kind < 0) return;
        int points = WeaponKind.All[kind].points;
        Stock(kind)++;
        fExp += points;
        fprogress += points;
        game.lightPlus.PlusEffect(points);
        SoundManager.Ins.PlaySoundByType(SoundType.colcommon, false);
    }

    public override void OnTriggerExit(Collider other) => other.gameObject.SetActive(false);

    /// <summary>Writes on each button of the fight how many there are.</summary>
    public void GetBtn()
    {
        for (int i = 0; i < LevelData.GetData().nWeaponCount; i++) GetCount(game.canvasmanager.AttackBtn.GetChild(i).tag, i);
    }

    public void GetCount(string tag, int index)
    {
        int kind = WeaponKind.Of(tag);
        if (kind < 0) return;
        Transform button = game.canvasmanager.AttackBtn.GetChild(index);
        var count = button.GetChild(0).GetChild(0).GetComponent<Label>();
        if (Stock(kind) <= 0)
        {
            count.text = " ";
            Log.Info(WeaponKind.All[kind].missing);
            game.monster.nweaponcount--;
            button.GetChild(1).gameObject.SetActive(true);
        }
        else
        {
            count.text = Stock(kind) + " ";
            game.noBullet = false;
        }
    }
}
