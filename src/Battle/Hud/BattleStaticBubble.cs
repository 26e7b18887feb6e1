namespace Ostrel.Battle;

/// <summary>
/// A bubble at a fixed place of the stage. Its name ends with "_" and the number of the place it belongs to; scripts give its
/// text.
/// </summary>
[ScriptSlots]
public class BattleStaticBubble : Component
{
    [NotStored] public BattleTalkingBubbleManager manager;

    /// <summary>Scripts know its text by this.</summary>
    public int bubbleId;
    [NotStored] public Image image;
    [NotStored] public Label text;

    public override void Awake()
    {
        manager = GetComponentInParent<BattleTalkingBubbleManager>();
        image = GetComponent<Image>();
        text = GetComponentInChildren<Label>(true);
    }

    /// <param name="t">Null hides the bubble.</param>
    public void Show(string t)
    {
        if (gameObject.activeSelf != t is not null) gameObject.SetActive(t is not null);
        // After it is on: one that was stored switched off wakes only now.
        if (t is not null) text.text = t;
    }
}
