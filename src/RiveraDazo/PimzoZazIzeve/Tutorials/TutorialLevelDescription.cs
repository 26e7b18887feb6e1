namespace ZAZIzeves.Scripts.GUI;

/// <summary>One window.</summary>
[Serializable]
public class TutorialLevelDescription
{
    public string description = "";
    public TutorialSelection selection = new();
    public bool showButton;
    public GameObject tutorialPopup;
    public bool noFade;

    /// <summary>The path of an interface object, from the top of the scene.</summary>
    public string uiHighlightObject = "";
    public ShowNextTutorial showNextWindowOn;
}
