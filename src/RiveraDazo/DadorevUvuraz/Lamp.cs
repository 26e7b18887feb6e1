/*
 * Counts popped bubbles of one colour through Ball.OnDestroyed until the lamp is full. A tap then
 * goes through OnClick, which checks the shot and sends off the lightning, to ApplyPower, which
 * hands the power-up to mainscript and empties the lamp.
 */
namespace DadorevUvurazEnter;

/// <summary>Fills as bubbles of its colour pop. Full, a tap on it charges the bubble in the catapult.</summary>
public class Lamp : Component
{
    /// <summary>Its filling is the charge, from 0 to 1.</summary>
    public Image fillRect;
    public ItemColor colorLamp;

    /// <summary>Shown when it is full.</summary>
    public GameObject light;
    public Powerups powerup;
    public Animator anim;
    public GameObject lightningEffect;

    const int PopsToFill = 15;

    /// <summary>Counted, since fifteen fifteenths are not quite 1.</summary>
    int pops;

    static mainscript main => mainscript.Instance;
    bool isFull => pops >= PopsToFill;

    public override void Start()
    {
        // No ItemColor has the value 0, so such a lamp would match no bubble.
        if (colorLamp == 0) Log.Error("lamp's color not defined");
        Empty();
        lightningEffect.SetActive(false);
    }

    /// <summary>
    /// The event is static, so OnDisable has to take the lamp off it again.
    /// </summary>
    public override void OnEnable() => Ball.OnDestroyed += Fill;
    public override void OnDisable() => Ball.OnDestroyed -= Fill;

    public override void Update()
    {
        // The power-up's number less one is its place in the level's four switches, so it has to
        // be from 1 to 4. A lamp put away here also stops counting, through OnDisable.
        if (LevelData.powerups[(int)powerup - 1] == 0) gameObject.SetActive(false);
        else if (isFull && Chance.Range(0, 100) == 0) anim.SetTrigger("Play");
    }

    public void Fill(ItemColor color)
    {
        if (color != colorLamp || isFull || GameEvent.Instance.GameStatus is not (GameState.Playing or GameState.BlockedGame)) return;
        // The cast keeps the division from being one of whole numbers: the third pop gives 3 / 15
        // = 0.2, not 0.
        fillRect.fillAmount = (float)++pops / PopsToFill;
        if (!isFull) return;
        SoundBase.Instance.PlaySound(SoundBase.Instance.powerup_fill);
        anim.SetTrigger("Play");
        light.SetActive(true);
    }

    public void OnClick()
    {
        // It shakes its head.
        if (!isFull) anim.SetTrigger("Play");
        Ball shot = main.boxCatapult.Busy;
        // The charge is kept unless the bubble still waits in the catapult during play and carries
        // no power-up or colour boost yet.
        if (shot == null || shot.launched || !isFull || GameEvent.Instance.GameStatus != GameState.Playing || shot.powerUp != Powerups.NONE || shot.colorBoost) return;
        light.SetActive(false);
        SoundBase.Instance.PlaySoundsRandom(SoundBase.Instance.powerup_click);
        lightningEffect.transform.position = transform.position;
        lightningEffect.SetActive(true);
        lightningEffect.GetComponent<LightContainerLamp>().Fly();
        ApplyPower();
    }

    public void ApplyPower()
    {
        // Checked here too, since the method is public and can be called without OnClick.
        if (main.boxCatapult.Busy == null || !isFull) return;
        main.SetPower(powerup);
        Empty();
    }

    void Empty()
    {
        pops = 0;
        fillRect.fillAmount = 0;
        light.SetActive(false);
    }
}
