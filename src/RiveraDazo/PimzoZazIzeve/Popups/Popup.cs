using Ostrel.Script;
using ZAZIzeves.Scripts.Scriptables;

namespace ZAZIzeves.Scripts.Popups;

/// <summary>A window over the game. It is known by its object's name; one that is a template shows as a copy of that name.</summary>
public class Popup : Component, IGoesBack
{
    /// <summary>In which a popup comes or goes.</summary>
    public const float AnimationTime = 1;

    public Animator animator;

    /// <summary>It leaves the game behind it bright.</summary>
    public bool noFade;

    /// <summary>The back key presses it.</summary>
    public Button backButton;

    /// <summary>Called once it is hidden.</summary>
    public Action OnHide;

    public delegate void ShowEvent(string popupName);
    public static event ShowEvent OnShowPopup, OnHidePopup;

    /// <summary>On its way out: it cannot be used any more, nor shown again.</summary>
    bool isHiding;

    protected static PopupManager popups => PopupManager.Instance;
    protected static GameManager game => GameManager.Instance;
    static GameSettings settings => Assets.ResourceAssets.Instance.gameSettings;

    public override void Awake()
    {
        if (animator == null) animator = GetComponent<Animator>();
    }

    public virtual void ShowBeforeAnimation() { }
    public virtual void AfterShowAnimation() { }

    public virtual void BackButton()
    {
        if (backButton != null && backButton.IsInteractable()) backButton.onClick.Invoke();
    }

    public bool GoBack()
    {
        BackButton();
        return backButton != null;
    }

    /// <param name="createNewAnyway">A new copy, even if one is there.</param>
    /// <param name="onHide">Called once it is hidden, in place of what was to be called.</param>
    public Popup Show(bool createNewAnyway = false, Action onHide = null)
    {
        if (!noFade) popups.FadeIn();
        Popup shown = IsPrefab() ? GetPopup(createNewAnyway) : this;
        shown.gameObject.SetActive(true);
        shown.name = name;
        shown.OnHide = onHide;
        ShowBeforeAnimation();
        shown.ShowAnimation();
        OnShowPopup?.Invoke(shown.name);
        return shown;
    }

    public bool IsPrefab() => gameObject.isTemplate;

    public Popup GetPopup(bool createNewAnyway)
    {
        Popup there = createNewAnyway ? null : Array.Find(popups.GetComponentsInChildren<Popup>(inactiveToo: true), popup => popup.name == name && !popup.isHiding);
        return there != null ? there : Copy(gameObject, popups.transform).GetComponent<Popup>();
    }

    bool Has(string trigger) => animator != null && animator.parameters.Any(parameter => parameter.name == trigger);

    public void ShowAnimation()
    {
        if (!Has("show")) return;
        animator.SetTrigger("show");
        CallLater(nameof(AfterShowAnimation), AnimationTime);
    }

    public void Hide()
    {
        isHiding = true;
        if (!TryGetComponent(out CanvasGroup buttons)) buttons = gameObject.AddComponent<CanvasGroup>();
        buttons.interactable = false;
        popups.HideMask();
        OnHidePopup?.Invoke(name);
        if (Has("hide")) animator.SetTrigger("hide");
        if (!noFade && !Array.Exists(FindObjects<Popup>(), popup => !popup.isHiding && !popup.noFade)) popups.FadeOut(name, null);
        Destroy(gameObject, AnimationTime);
    }

    /// <summary>After a break, which set its animation back.</summary>
    public void Return()
    {
        if (isHiding) OnHideEvent();
        else if (Has("show")) animator.SetTrigger("show");
    }

    /// <summary>The animation that hides it has ended.</summary>
    public void OnHideEvent()
    {
        OnHide?.Invoke();
        DestroyNow(gameObject);
    }

    public bool IsActive() => popups.transform.Find(name) != null;
    public Popup GetObject() => popups.transform.Find(name).GetComponent<Popup>();

    /// <summary>Hides, and then does something.</summary>
    protected void HideThen(Action next)
    {
        OnHide += next;
        Hide();
    }

    public void OpenScene(string scene) => HideThen(() =>
    {
        if (game.CheckLife() || scene != "game") Scenes.Load(scene);
    });

    public void Show(string popupName) => HideThen(() => popups.Show(popupName));

    public void RestartLevel()
    {
        if (!game.CheckLife()) return;
        game.restartedLevel = LevelManager.Instance.levelNum;
        Scenes.Load("game");
    }

    public void QuitLevel()
    {
        if (settings.mapScene is { } scene) OpenScene(scene);
    }

    public bool SpendLife(bool checkLife)
    {
        if (game.GetLife() > 0)
        {
            game.lives.DecrementValue(1);
            return true;
        }
        if (!checkLife) return true;
        popups.life_shop.Show();
        return false;
    }
}
