namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>The steps of one tutorial.</summary>
public class TutorialSo<C> : DataAsset where C : ICopy
{
    /// <summary>How many steps the designer wants.</summary>
    public int total = 1;
    public List<TutorialStep<C>> tutorialSteps = new();

    public TutorialStep<C> this[int index] => index >= 0 && index < tutorialSteps.Count ? tutorialSteps[index] : null;
}
