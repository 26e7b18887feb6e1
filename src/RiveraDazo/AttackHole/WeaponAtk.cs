namespace AttackHole;

/// <summary>On a weapon's button: held, it throws that weapon in volleys.</summary>
public class WeaponAtk : Component
{
    /// <summary>A finger is on it.</summary>
    [NotStored] public bool isHeld;

    /// <summary>Held, and it fires.</summary>
    [NotStored] public bool bOndrag;

    /// <summary>What was swallowed is in <see cref="nbullet"/>.</summary>
    [NotStored] public bool btemp;

    /// <summary>The weapon's kind from 0; 99 before the first shot.</summary>
    [NotStored] public int nlevel;

    /// <summary>Frames since the last volley.</summary>
    [NotStored] public int ntime;

    /// <summary>How many fly at once, and how many are left.</summary>
    [NotStored] public int nmult, nbullet;

    /// <summary>Used up.</summary>
    [NotStored] public bool brunout;

    /// <summary>What one piece takes off his life.</summary>
    public Label power;

    /// <summary>Frames from one volley to the next.</summary>
    const int Pause = 10;

    static GameManager game => GameManager.Getinstance;
    GameObject button => transform.parent.gameObject;

    public override void Start()
    {
        isHeld = bOndrag = btemp = brunout = false;
        (ntime, nmult, nbullet, nlevel) = (0, 0, 0, 99);
        power.text = AtkDamage(WeaponKind.Of(button.tag)).ToString();
    }

    /// <summary>A finger that is down already, from steering or from another button, holds this one now.</summary>
    public void Enter()
    {
        if (!Input.GetMouseButton(0)) return;
        foreach (WeaponAtk other in game.monster.buttons) other.OnAtkBtnUp();
        OnAtkBtnDown();
    }

    public void OnAtkBtnDown()
    {
        isHeld = true;
        foreach (Transform hint in new[] { Canvasmanager.finger, Canvasmanager.btnTips })
        {
            hint.gameObject.SetActive(false);
            hint.SetParent(Canvasmanager.GuidObj, false);
        }
        if (!game.monster.batk) return;
        bOndrag = !brunout;
        game.monster.bossmove = true;
    }

    public void OnAtkBtnUp() => (isHeld, bOndrag, ntime) = (false, false, 0);

    public override void Update()
    {
        // The finger may have come down elsewhere, and then its release is told there.
        if (isHeld && Input.GetMouseButtonUp(0)) OnAtkBtnUp();
        if (!bOndrag) return;
        ntime = (ntime + 1) % Pause;
        if (ntime != 1) return;
        ThrowOut();
        if (!brunout) game.throweapon.ThrowBullet(nlevel, nmult);
    }

    /// <summary>One volley.</summary>
    public void ThrowOut()
    {
        Take();
        int count = nmult;
        if (nbullet - nmult < 1)
        {
            count = nbullet;
            game.throweapon.ThrowBullet(nlevel, count);
            RunOut();
        }
        else nbullet -= nmult;
        if (count > 0) game.monster.MonsterLifeBar(AtkDamage(nlevel), count);
        ShowCount();
    }

    /// <summary>Before the first shot: what the hole has swallowed.</summary>
    void Take()
    {
        if (btemp) return;
        btemp = true;
        nbullet = NumCount(button.tag);
        nmult = AtkMultplying(nbullet);
    }

    void RunOut()
    {
        (nbullet, brunout, bOndrag) = (0, true, false);
        game.monster.nweaponcount--;
        transform.parent.GetChild(1).gameObject.SetActive(true);
    }

    void ShowCount() => transform.GetChild(0).GetComponent<Label>().text = nbullet + " ";

    /// <summary>Notes the weapon's kind, and returns how many were swallowed.</summary>
    public int NumCount(string strtag)
    {
        nlevel = WeaponKind.Of(strtag) is var kind and >= 0 ? kind : WeaponKind.All.Length - 1;
        return game.getScore.Stock(nlevel);
    }

    /// <summary>The giant has come near: all that is left flies at once.</summary>
    public void AllOut()
    {
        if (btemp && nbullet == 0) return;
        Take();
        int count = nbullet;
        game.throweapon.ThrowBullet(nlevel, count);
        RunOut();
        // What throws nothing does not hurt him.
        if (count > 0) game.monster.MonsterLifeBar(AtkDamage(nlevel), count);
        ShowCount();
    }

    /// <summary>Of one throw.</summary>
    public int AtkDamage(int level) => level < WeaponKind.All.Length ? WeaponKind.All[level].points : level;

    /// <summary>How many fly at once, of so many.</summary>
    public int AtkMultplying(int stock) => stock switch { < 10 => 1, < 25 => 2, < 50 => 3, < 100 => 5, < 200 => 10, _ => 15 };
}
