namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>The answer is typed.</summary>
public class InputLevelBehavior : LevelBehavior
{
    public InputField inputField;
    public Button Btn_Submit;

    /// <summary>Each is right, exactly as it stands here.</summary>
    public List<string> Answer;

    /// <summary>They answer whatever is wrong.</summary>
    public List<Reaction> Listeners = new();

    /// <summary>The right mark, which stays until the level goes.</summary>
    [NotStored] public GameObject TorF;

    protected override bool showsTitle => false;

    public override void OnEnable() => EventManager.Instance.TriggerEvent(EventDefine.SHOW_TITLE);
    public override void OnDisable() => EventManager.Instance.TriggerEvent(EventDefine.HIDE_TITLE);

    /// <summary>Called by the button.</summary>
    public void Submit()
    {
        if (Answer is null) return;
        Btn_Submit.interactable = false;
        Vector3 at = Btn_Submit.transform.position;
        if (Answer.Contains(inputField.text)) TorF = GameMgr.I.PlayErrorX(true, at, 0, false, Solve);
        else Refuse(at);
    }

    void Refuse(Vector3 at)
    {
        foreach (Reaction listener in Listeners) listener.OnMouseDown();
        GameMgr.I.PlayErrorX(false, at, 0, true, () =>
        {
            // The level may have gone while the mark was there.
            if (this == null) return;
            Btn_Submit.interactable = true;
            inputField.text = "";
        });
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        if (TorF != null) Destroy(TorF);
    }
}
