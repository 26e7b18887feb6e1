namespace vuskPimzoDTZEnter;

/// <summary>A button from which one drags a weapon to where it shall land.</summary>
public abstract class ThrowBtn<TWeapon> : Component where TWeapon : Thrown
{
    public SoundClip throwSound;
    public Label costTxt;

    /// <summary>Shown while the weapon can be thrown, and while it can't.</summary>
    public GameObject ready, waiting;

    /// <summary>Metres: below it nothing can be thrown.</summary>
    public float limitY = -5.5f;

    /// <summary>Follows the finger.</summary>
    [NotStored] public GameObject currentLocator;
    [NotStored] public Button btn;

    protected static FuelBarController fuel => FuelBarController.Instance;

    protected static Vector2 pointer => Camera.main.ScreenToWorldPoint(Input.mousePosition);

    protected abstract int cost { get; }
    protected abstract GameObject marker { get; }
    protected abstract TWeapon weapon { get; }
    protected abstract void Use();

    /// <summary>Where the marker stands for a finger.</summary>
    protected virtual Vector2 Place(Vector2 finger) => finger;

    public override void Start()
    {
        btn = GetComponent<Button>();
        costTxt.text = cost.ToString();
    }

    public override void Update()
    {
        if (btn.interactable && !ready.activeSelf) SoundManager.PlaySfx(SoundManager.Instance.soundTimeUp, 0.5f);
        ready.SetActive(btn.interactable);
        waiting.SetActive(!btn.interactable);
    }

    public override void OnDisable() => Drop();

    /// <summary>A finger comes down: a weapon that is ready hops towards the field, where it wants to go; another one says no.</summary>
    public void Press()
    {
        Tweens.Stop(transform, true);
        if (btn.interactable)
        {
            SoundManager.Click();
            transform.PunchPosition(new Vector3(0, 70, 0), 0.4f, vibrations: 4, elasticity: 0).RealTime(true);
            return;
        }
        SoundManager.PlaySfx(SoundManager.Instance.soundNotEnoughCoin);
        transform.ShakeRotation(new Vector3(0, 0, 14), 0.35f);
    }

    void Drop()
    {
        if (currentLocator != null) Destroy(currentLocator);
        currentLocator = null;
    }

    public void BeginDrag()
    {
        if (!btn.interactable) return;
        if (currentLocator == null) currentLocator = Copy(marker, PimzoDTZEnter.Instance.root);
        currentLocator.transform.position = Place(pointer);
    }

    public void OnDrag()
    {
        // A finger may come a moment before the weapon is ready.
        if (currentLocator == null) BeginDrag();
        if (currentLocator == null) return;
        currentLocator.transform.position = Place(pointer);
        if (Tutorial.Instance != null && Tutorial.Instance.isWorking) Tutorial.Instance.Close();
    }

    public void EndDrag()
    {
        if (currentLocator == null) return;
        // Whoever loses the finger keeps the weapon.
        if (!Input.canceled) Throw(currentLocator.transform.position);
        Drop();
    }

    void Throw(Vector2 at)
    {
        if (at.y <= limitY)
        {
            FloatingTextManager.Instance.ShowText(PimzoDTZEnter.Instance.badThrowText, Vector2.zero, Color.yellow, pointer);
            return;
        }
        // (0, 0) would mean that it has no target.
        PimzoDTZEnter.Make(weapon, new Vector3(0, -6, 0)).targetPos = at == Vector2.zero ? new Vector2(0, 0.01f) : at;
        SoundManager.PlaySfx(throwSound);
        Use();
    }
}
