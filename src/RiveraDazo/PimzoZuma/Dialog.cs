/*
 * Shows and closes one panel, fading its overlay in and out. Show activates the object, triggers
 * the animator and raises onDialogOpened. Close only starts the way out: with an animator, the end
 * waits until the animation calls OnCloseComplete, which raises onDialogClosed and destroys the
 * object.
 */
namespace vuskPimzoZadiEnter;

/// <summary>A panel over the game. Its animator shows it on "show" and puts it away on "close", in real time.</summary>
public class Dialog : Component
{
    const float FadeTime = 0.25f;

    public Animator anim;

    /// <summary>Darkens what is behind.</summary>
    public Image overlay;
    public Action<Dialog> onDialogOpened, onDialogClosed;
    public bool enableAd = true, enableEscape = true;
    public DialogType dialogType;
    public bool isShowing;

    public override void Awake()
    {
        if (anim == null) anim = GetComponent<Animator>();
    }

    public override void Start()
    {
        if (GetComponent<Canvas>().Exists(out Canvas canvas)) canvas.worldCamera = UICamera.instance.cam;
    }

    public virtual void Show()
    {
        gameObject.SetActive(true);
        isShowing = true;
        if (anim != null) anim.SetTrigger("show");
        onDialogOpened?.Invoke(this);
        Fade(0, 1);
    }

    public virtual void Close()
    {
        // The object lives on while its closing animation plays, so a second click must not start
        // it again.
        if (!isShowing) return;
        isShowing = false;
        Fade(1, 0);
        if (anim != null) anim.SetTrigger("close");
        else OnCloseComplete();
    }

    /// <summary>The animation is over.</summary>
    public virtual void OnCloseComplete()
    {
        isShowing = false;
        onDialogClosed?.Invoke(this);
        Destroy(gameObject);
    }

    /// <summary>
    /// Puts the panel away without ending it: the object stays and onDialogClosed is not raised, so
    /// Show can bring it back.
    /// </summary>
    public void Hide()
    {
        isShowing = false;
        gameObject.SetActive(false);
    }

    public void CloseClick()
    {
        Sound.PlayButton(Sound.Button.Default, 0.5f);
        Close();
    }

    public bool IsShowing() => isShowing;

    void Fade(float from, float to)
    {
        if (overlay == null) return;
        overlay.color = new Color(overlay.color.r, overlay.color.g, overlay.color.b, from);
        // Real time lets the fade run even while game time stands still.
        overlay.TweenAlpha(to, FadeTime).RealTime();
    }
}
