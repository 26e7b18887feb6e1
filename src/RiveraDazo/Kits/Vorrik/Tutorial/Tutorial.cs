namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>Where a player is in a tutorial. Games derive it to add callbacks to the steps.</summary>
public class Tutorial<C> : VorqMono<C> where C : ICopy
{
    public TutorialSo<C> tutorialSo;

    /// <summary>-1 before the first step.</summary>
    public int currentStepIndex;

    public virtual void Init() => currentStepIndex = -1;

    public List<TutorialStep<C>> tutorialSteps => tutorialSo == null ? null : tutorialSo.tutorialSteps;
    public TutorialStep<C> this[int index] => tutorialSo == null ? null : tutorialSo[index];
    public TutorialStep<C> curStep => this[currentStepIndex];
    public PointerEvent evt => VorqGame<C>.GetMgr<TutorialMgr<C>>().eventData;

    public bool Next()
    {
        int count = tutorialSteps?.Count ?? 0;
        if (++currentStepIndex < count) return true;
        currentStepIndex = count - 1;
        return false;
    }

    public bool Pre()
    {
        if (--currentStepIndex >= 0) return true;
        currentStepIndex = 0;
        return false;
    }
}
