namespace ZoraVurEzororu;

/// <summary>A hand and a text; whoever teaches places them.</summary>
public class TutorialPanel : YBasePanel
{
    public Rectangle hand => null;
    public Rectangle TutorialText => null;

    public void ChangeTutorialText(string text) { }
}
