/*
 * Follows the score of the level on a slider and awards its stars. InitBar runs on each loaded
 * level, attaches ScoreChange to the score counter and clears the awards. ScoreChange then moves
 * the slider and starts a flight for each star newly reached. A star counts as awarded when its
 * flight starts, but as earned only once it is shown.
 */
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>The bar of the score. Stars fly to it when their score is reached.</summary>
public class Progressbar : Component
{
    /// <summary>Of a flight, until its star shows.</summary>
    const double ArrivalTime = 1.1;

    public GUIStar[] stars = [];
    public Slider slider;
    public StarsArray levelStars;
    public bool[] starsAwarded = [];
    public GameObject animationPrefab;

    public override void OnEnable()
    {
        LevelManager.OnLevelLoaded += InitBar;
        // Those that flew when the game was put aside have arrived.
        for (int i = 0; i < starsAwarded.Length; i++)
            if (starsAwarded[i]) stars[i].Show();
    }

    public override void OnDisable() => LevelManager.OnLevelLoaded -= InitBar;

    public void InitBar()
    {
        LevelManager manager = LevelManager.Instance;
        // Removed first so that the handler is attached once, however many levels are loaded.
        manager.score.OnChangeValue -= ScoreChange;
        manager.score.OnChangeValue += ScoreChange;
        levelStars = manager.level.stars;
        starsAwarded = new bool[stars.Length];
        // The last score fills the bar. PrepareStars reads the third, so there must be at least
        // three.
        slider.maxValue = levelStars.scores[^1];
        slider.SetSilently(0);
        PrepareStars();
        foreach (GUIStar star in stars) star.Hide();
    }

    /// <summary>The first two stand where their score is on the bar.</summary>
    void PrepareStars()
    {
        float width = ((Rectangle)slider.transform).rect.width;
        for (int i = 0; i < 2; i++)
        {
            Vector3 place = stars[i].transform.localPosition;
            // Places are measured from the middle of the bar. With width 300 and scores 1000, 2000
            // and 4000, the first star stands at 300 * 1000 / 4000 - 150 = -75 and the second at
            // 0.
            place.x = width * levelStars.scores[i] / levelStars.scores[2] - width / 2;
            stars[i].transform.localPosition = place;
        }
    }

    public void ScoreChange(int score)
    {
        slider.value = score;
        // One jump in score can pass several stars, so all are checked.
        for (int i = 0; i < levelStars.scores.Count; i++)
            if (score >= levelStars.scores[i]) CheckAnim(i);
    }

    public void CheckAnim(int i)
    {
        if (i >= stars.Length || stars[i].isShown || starsAwarded[i]) return;
        // Set before the flight, since the star shows only 1.1 seconds later and a score change in
        // between would send a second one.
        starsAwarded[i] = true;
        StartAnim(i);
    }

    public void StartAnim(int i) => StartTask(Fly(i));

    System.Collections.IEnumerator Fly(int i)
    {
        var director = Copy(animationPrefab, LevelManager.Instance.lastTouchPosition, Rotation.identity, LevelManager.Instance.transform).GetComponent<TimelineDirector>();
        // Must be set before Play, because the star's curves are made from it when the clip
        // starts.
        director.GetComponentInChildren<StarAnimation>().targetPos = stars[i].transform.position;
        director.Play();
        while (director.time < ArrivalTime) yield return null;
        stars[i].Show();
        while (director.isPlaying && director.time < director.duration) yield return null;
        Destroy(director.gameObject);
    }

    /// <summary>
    /// Stars still in flight are not counted.
    /// </summary>
    public int GetStarsEarned() => stars.Count(star => star.isShown);
}
