namespace ZoraVurEzororu;

/// <summary>Where the lesson of the first two levels stands. Whoever handles a move takes it further.</summary>
public class TutorialManager : GandryMonoSingleton<TutorialManager>
{
    public enum TutorialState { None, Buy, Merge, Drag, StartGame, GiveOnceProp, UseProp, Over }

    [NotStored] public bool isTutorial;
    [NotStored] public TutorialState tutorialState;
}
