namespace RuduvOdururoEnter;

/// <summary>Teaches one step: it darkens the screen but for what is to be touched. Each guide waits for the one before it and is shown until it is done once.</summary>
public class BaseGuide : Component
{
    public GuideId id;

    /// <summary>Comes before it.</summary>
    public GuideId lastId;

    /// <summary>The dark sheet; what lies below it in the tree is seen above it.</summary>
    public GameObject backGround;

    public static bool IsDone(GuideId id) => AppData.Instance.completeGuids.Contains(id);

    public override void OnEnable() { }
    public override void OnDisable() { }

    public virtual void Disable() => backGround.SetActive(false);
    public virtual void OnClickListener() { }

    public virtual void OnTriggerGuide(object guideId)
    {
        if (lastId == (GuideId)guideId) ShowGuide();
    }

    public virtual void ShowGuide() { }

    protected void Complete()
    {
        if (!IsDone(id)) AppData.Instance.completeGuids.Add(id);
        Disable();
    }
}
