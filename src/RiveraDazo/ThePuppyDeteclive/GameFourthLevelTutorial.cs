/*
 * Shows a scrolling hand when the fourth level's tutorial starts and removes it when it ends. Each
 * handler runs once, and the end also destroys this component.
 */
namespace ThePuppyDeteclive;

/// <summary>Level 4: a hand pulls the field sideways, until the player does.</summary>
public class GameFourthLevelTutorial : Component
{
    public GameObject PFFinger, Finger;

    static TypeEventSystem events => GamePlayParams.MainEventSystem;

    public override void Awake()
    {
        this.Listen<GameTutorialFourthLevelStartEvent>(TutorialStart);
        this.Listen<GameTutorialFourthLevelEndEvent>(TutorialEnd);
    }

    public void TutorialStart(GameTutorialFourthLevelStartEvent e)
    {
        Finger = Copy(PFFinger, transform);
        Finger.SetActive(true);
        // Set in world space after parenting, so the parent's own position does not shift the
        // hand.
        Finger.transform.position = Vector3.zero;
        Finger.GetComponentInChildren<Animator>().Play("Scroll");
        events.UnRegister<GameTutorialFourthLevelStartEvent>(TutorialStart);
    }

    public void TutorialEnd(GameTutorialFourthLevelEndEvent e)
    {
        // The end may come before any hand was made.
        if (Finger != null) Finger.SetActive(false);
        events.UnRegister<GameTutorialFourthLevelEndEvent>(TutorialEnd);
        Destroy(this);
    }
}
