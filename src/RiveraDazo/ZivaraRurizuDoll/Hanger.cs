/*
 * Loads both dolls as soon as the hanger awakes, and later places, shows or hides them. Loading
 * takes its time, so callers wait until man and woman are there: the methods that open dolls or
 * change faces use them without a check.
 */
namespace ZivaraRurizuDollMiniGame;

/// <summary>Brings the two dolls with it.</summary>
public class Hanger : RiveraDazo.Kits.ZivaraRurizu.Hanger
{
    const string Dolls = "riveradazo/zivararurizudoll/game/art/prefabs/hanger/shengziren_";

    [NotStored] public Doll man, woman;
    [NotStored] public bool manInit, womaninit;
    bool isManLoad, isWoManLoad;

    public override void Awake()
    {
        manInit = womaninit = isManLoad = isWoManLoad = false;
        GetManDoll();
        GetWomanDoll();
    }

    /// <summary>None while it is still loading.</summary>
    public Doll GetManDoll() => Get(ref isManLoad, man, "man", doll => (man, manInit) = (doll, true));
    public Doll GetWomanDoll() => Get(ref isWoManLoad, woman, "woman", doll => (woman, womaninit) = (doll, true));

    /// <summary>
    /// The first call starts the load and returns null; later calls return the doll, or null until
    /// it has come. isAsked keeps a second call from making a second copy.
    /// </summary>
    Doll Get(ref bool isAsked, Doll doll, string name, Action<Doll> came)
    {
        if (doll != null || isAsked) return doll;
        isAsked = true;
        ZivaraRurizuDollEnter.Instance.Loader(Dolls + name + ".prefab", asset =>
        {
            // The hanger may be gone when the asset arrives; then nothing is copied.
            if (this != null && asset is GameObject template) came(Copy(template, solver.transform).GetComponent<Doll>());
        });
        return null;
    }

    public void OpenDoll()
    {
        Show(man, -3.5f);
        Show(woman, -0.5f);
    }

    /// <summary>
    /// For two or three ropes: the man alone, midway between the two places that OpenDoll uses.
    /// </summary>
    public void OpenOnceDoll()
    {
        Show(man, -2);
        woman.gameObject.SetActive(false);
    }

    public void OpenNoneDoll()
    {
        man.gameObject.SetActive(false);
        woman.gameObject.SetActive(false);
    }

    static void Show(Doll doll, float x)
    {
        Vector3 at = doll.transform.localPosition;
        doll.transform.localPosition = new Vector3(x, at.y, at.z);
        doll.gameObject.SetActive(true);
    }

    public void RefreshManEmoji(bool isHappy) => Refresh(man, isHappy);
    public void RefreshWoManEmoji(bool isHappy) => Refresh(woman, isHappy);

    static void Refresh(Doll doll, bool isHappy)
    {
        if (isHappy) doll.Smile();
        else doll.Bad();
    }
}
