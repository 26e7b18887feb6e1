namespace GoodMiner;

/// <summary>A row of toggles with the same handlers. Each has its place in the row as its <see cref="QuenmoorToggle.Inf"/>.</summary>
public class QuenmoorSelectBar : BaseMonoBehaviour, IQuenmoorSelectBar
{
    public List<QuenmoorToggle> toggles = new();
    public bool canSwitchOff;

    /// <summary>Kept: handlers that come after <see cref="Awake"/> do not reach the toggles.</summary>
    public event OnToggleClickWhileIsOnEventHandler OnClickWhileIsOnEvent;
    public event OnToggleClickEventHandler OnClickEvent;

    public override void Awake()
    {
        for (int i = 0; i < toggles.Count; i++) toggles[i].Init(OnClickEvent, OnClickWhileIsOnEvent, i, canSwitchOff);
    }

    public void Init() { }
}
