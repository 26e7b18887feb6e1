namespace ZorarEve;

/// <summary>A line that says who has painted whom. It is lent for a few seconds.</summary>
public class KillNotification : Component
{
    const float Shown = 4, Fading = 0.3f;

    /// <summary>Each is raised once.</summary>
    [NotStored] public Action onRecycle, onHide;
    public Image killerBg;
    public Label killerNameText;
    public Image deadBg;
    public Label deadNameText;

    /// <summary>The half of the line that names who did it.</summary>
    public GameObject killer;
    public Image weapon;
    public Sprite piston, turret;
    public KillNotificationState state;

    Graphic[] parts => GetComponentsInChildren<Graphic>(true);

    /// <param name="killer">Null for a turret.</param>
    public void Init(CharacterFireController killer, CharacterFireController dead)
    {
        state = KillNotificationState.showing;
        foreach (Graphic part in parts)
        {
            Tweens.Stop(part);
            part.color = Color.white;
        }
        Name(killer, dead);
        this.NewDelay(Shown, Recycle);
    }

    /// <summary>Only writes it, also on a line that nobody has lent.</summary>
    internal void Name(CharacterFireController killer, CharacterFireController dead)
    {
        bool isFighter = killer != null;
        this.killer.SetActive(isFighter);
        weapon.sprite = isFighter ? piston : turret;
        if (isFighter)
        {
            killerBg.color = GameManager.Instance.GetTeamColor(killer.characterTeamIndex);
            killerNameText.text = killer.characterName;
        }
        deadBg.color = GameManager.Instance.GetTeamColor(dead.characterTeamIndex);
        deadNameText.text = dead.characterName;
    }

    public void Recycle()
    {
        if (state != KillNotificationState.showing) return;
        state = KillNotificationState.recycling;
        Raise(ref onRecycle);
        foreach (Graphic part in parts) part.TweenAlpha(0, Fading);
        this.Delay(Fading, () =>
        {
            state = KillNotificationState.hiding;
            Raise(ref onHide);
            ObjectPoolManager.Instance.DeSpawn(ObjectPoolKey.KillNotification, gameObject);
        });
    }

    static void Raise(ref Action once)
    {
        Action call = once;
        once = null;
        call?.Invoke();
    }
}
