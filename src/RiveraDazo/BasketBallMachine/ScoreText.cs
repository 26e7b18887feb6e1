/*
 * Plays one label and then hands itself to GamePanel's socrelist, from which GetText takes it for
 * a later basket.
 */
namespace BasketBallMachine;

/// <summary>Shows the points of a basket for a moment.</summary>
public class ScoreText : Component
{
    Image imgBK;
    public GameObject img3Score, img2Score;

    /// <summary>What the points are for.</summary>
    public Label txtWhy;

    public override void Awake() => imgBK = GetComponent<Image>();

    public void DoMove(int points)
    {
        img3Score.SetActive(points == 3);
        img2Score.SetActive(points != 3);
        imgBK.enabled = points == 3;
        txtWhy.text = points == 3 ? BasketBallMachine.Instance.clean : BasketBallMachine.Instance.bounced;
        // Grows for 0.4 seconds; the second step aims at the same size and so just holds it for
        // 0.2.
        Tweens.Sequence().Append(transform.TweenScale(1.1f, 0.4f)).Append(transform.TweenScale(1.1f, 0.2f)).TiedTo(gameObject).OnEnd(() =>
        {
            transform.localScale = Vector3.zero;
            img3Score.SetActive(false);
            img2Score.SetActive(false);
            // Listed only once it is done, so that GetText doesn't hand out a label that still
            // shows.
            GamePanel.Instance.socrelist.Add(this);
            gameObject.SetActive(false);
        });
    }
}
