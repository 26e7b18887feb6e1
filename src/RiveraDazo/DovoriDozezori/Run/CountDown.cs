/*
 * Holds what the dials for time and for dashes share, while each subclass does its own counting. A
 * subclass calls Begin to reset the dial, then Blink on each update, Warn while little is left and
 * RunOut at zero. Its updates do nothing while stands is true: the hero is dead, the game is
 * paused or a video ad plays.
 */
namespace DovoriDozezoriEnter;

/// <summary>A dial that runs out, and blinks before that.</summary>
public abstract class CountDown : Component
{
    /// <summary>Two pictures of the dial, between which it blinks.</summary>
    public List<Sprite> spriteList = new();
    public Image countDownImg;
    public Label countDownText;
    [NotStored] public bool changeBool;

    /// <summary>Frames.</summary>
    public int changeTime1 = 20, changeTime2;
    int shown;
    public ClipPlayer anim;

    /// <summary>What the banner says at the end, in Chinese and in English.</summary>
    public List<Sprite> timeSpriteList = new();
    public Image timeOverImg;

    protected abstract ClipPlayer banner { get; }
    /// <summary>
    /// Once enough enemies have fallen, an empty dial no longer ends the level and the blinking
    /// stops.
    /// </summary>
    protected static bool isLeft => ScenesInfo.instance.killEnemyNum < ScenesInfo.instance.allKillEnemyNum;
    protected static bool stands => PlayerControl.instance.dieBool || PlayerControl.instance.stopBool || SDKControl.Instance.videoAdPlayingBool;

    public void PlayAnim(string name) => anim.Play(name);

    protected void Begin(string text)
    {
        timeOverImg.sprite = timeSpriteList[AppData.instance.languageType == LanguageType.Chinese ? 0 : 1];
        timeOverImg.SetNativeSize();
        banner.gameObject.SetActive(false);
        changeBool = false;
        changeTime2 = shown = 0;
        countDownImg.sprite = spriteList[0];
        countDownText.text = text;
    }

    /// <summary>
    /// Swaps the picture on every 20th call by default, and only after a subclass has set
    /// changeBool; spriteList needs two entries.
    /// </summary>
    protected void Blink()
    {
        if (!changeBool || !isLeft || ++changeTime2 < changeTime1) return;
        changeTime2 = 0;
        shown = 1 - shown;
        countDownImg.sprite = spriteList[shown];
    }

    protected static void Warn()
    {
        RunDlg.instance.ShowRedWarning(true);
        SoundManager.instance.Play(SoundId.CountDown);
    }

    protected void RunOut()
    {
        RunDlg.instance.ShowRedWarning(false);
        banner.gameObject.SetActive(true);
        banner.Play("TimeOver");
        PlayerControl.instance.Die(true);
        PlayAnim("Idle");
    }
}
