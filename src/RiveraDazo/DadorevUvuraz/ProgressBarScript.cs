/*
 * Fills the bar by a share held within 0 and 1, and places the star marks along it once at the
 * start.
 */
namespace DadorevUvurazEnter;

/// <summary>How near the score is to three stars.</summary>
public class ProgressBarScript : Component
{
    public static ProgressBarScript Instance;

    public Image slider;
    public float maxWidth;

    /// <summary>The marks of the three stars.</summary>
    public Rectangle[] marks;

    public override void Awake() => Instance = this;
    public override void Start() => PrepareStars();

    public void UpdateDisplay(float share) => slider.fillAmount = Maths.Clamp01(share);

    public void PrepareStars()
    {
        // Guards the division below.
        if (LevelData.star3 <= 0) return;
        int[] goals = [LevelData.star1, LevelData.star2, LevelData.star3];
        // With maxWidth 300 and goals 100, 200 and 400 the marks stand at 75, 150 and 300.
        for (int i = 0; i < marks.Length; i++) marks[i].anchoredPosition = new Vector2(maxWidth * goals[i] / LevelData.star3, marks[i].anchoredPosition.y);
    }
}
