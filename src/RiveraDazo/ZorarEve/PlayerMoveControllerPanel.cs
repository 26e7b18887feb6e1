namespace ZorarEve;

/// <summary>Stick and dive button, and the arrows that point at them in the lessons.</summary>
public class PlayerMoveControllerPanel : YBasePanel
{
    public Image tutorialArrowMoveImage, tutorialArrowDiveImage;
    public Label tutorialArrowDiveText;

    /// <summary>What the lesson wants shown, whether it is hidden just now or not.</summary>
    public bool arrowMoveActive, arrowDiveActive;
    public JoyStickPanel joyStickPanel;
    public CharacterHideBtn swimBtn;

    public override void Start()
    {
        foreach (Image arrow in new[] { tutorialArrowMoveImage, tutorialArrowDiveImage })
            arrow.transform.TweenPositionAxis(1, arrow.transform.position.y + 0.5f, 1).Ease(Ease.Linear).Loop(-1, backAndForth: true);
    }

    public void SetArrowMove(bool active)
    {
        arrowMoveActive = active;
        TempSetArrowMove(active);
    }

    public void TempSetArrowMove(bool active) => tutorialArrowMoveImage.gameObject.SetActive(active);

    public void SetArrowDive(bool active)
    {
        arrowDiveActive = active;
        TempSetArrowDive(active);
    }

    public void TempSetArrowDive(bool active) => tutorialArrowDiveImage.gameObject.SetActive(active);
}
