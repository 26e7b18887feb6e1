/*
 * Turns one ball into several when it enters the door's trigger. OnRandomMultiple has to run
 * first: it draws the multiple from the level's weighted entries and sets text and sprite, and
 * until then the multiple is 0 and no ball is added. OnTriggerEnter makes the extra balls through
 * the ball's own player, and the ignore list keeps a ball from being multiplied here again until
 * RecycleBall takes it off.
 */
using System.Globalization;

namespace PinBall;

/// <summary>Makes several balls of each that flies through.</summary>
public class MultipleDoor : Component
{
    public Label multipleText;
    public List<Sprite> colorList = new();
    public SpriteRenderer colorSpriteRenderer;

    /// <summary>A white frame that grows and fades: look, a new door.</summary>
    public SpriteRenderer flash;
    int _multiple;

    /// <summary>Balls that this door does not multiply. (The name is fixed.)</summary>
    readonly List<Transform> ingoreList = new();
    Tween _tweenSequence;

    public int Multiple => _multiple;

    public void OnRandomMultiple(PlayerType side)
    {
        LevelStaticItem level = GameManager.Instance.LevelStaticItem;
        int count = side == PlayerType.Real ? level.GetPlayerDoorCount() : level.GetAiDoorCount();
        int drawn = Chance.Range(0, 100), sum = 0;
        _multiple = 0;
        for (int i = 0; i < count; i++)
        {
            // An entry reads multiple_weight. With "2_50" and "3_50" a draw of 50 stops at the
            // first, as 50 < 50 fails; 51 raises sum to 50 and stops at the second, as 50 < 1
            // fails.
            string[] entry = (side == PlayerType.Real ? level.GetPlayerDoor(i) : level.GetAiDoor(i)).Split('_');
            int weight = int.Parse(entry[1], CultureInfo.InvariantCulture);
            _multiple = int.Parse(entry[0], CultureInfo.InvariantCulture);
            // Kept: the first entry covers one value more than its weight.
            if (weight < drawn - sum)
            {
                sum += weight;
                continue;
            }
            multipleText.text = "x" + _multiple.ToString(CultureInfo.InvariantCulture);
            colorSpriteRenderer.sprite = colorList[i];
            return;
        }
    }

    internal void Flash()
    {
        flash.color = Color.white;
        flash.TweenAlpha(0, 0.45f).Loop(3);
        flash.transform.localScale = Vector3.one;
        flash.transform.TweenScale(1.7f, 0.45f).Loop(3);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (GameManager.Instance.State != GameState.Playing || other.gameObject.layer != LayerDefine.LAYER_BALL || ingoreList.Contains(other.transform)) return;
        var ball = other.GetComponent<Ball>();
        // The ball that came in counts as one, so a multiple of 3 makes two more.
        for (int i = 0; i < _multiple - 1; i++)
        {
            float spread = Chance.Range(0.1f, 10f);
            // Even turns go left and odd ones right, and i shifts them further right: -10 to -0.1
            // for the first, 1.1 to 11 for the second.
            float side = (i % 2 == 0 ? -spread : spread) + i;
            Transform made = ball.Player.CreateBall(ball.Velocity + side * Vector3.right, other.transform.position);
            GameManager.Instance.IngoreBall(made);
        }
        IngoreBall(other.transform);
        // A pulse still running is stopped, or two tweens would pull at the same scale. The new
        // one ends at 1.5, the size at which Map shows its doors.
        _tweenSequence?.Stop();
        _tweenSequence = Tweens.Sequence().Append(transform.TweenScale(1.6f, 0.1f).Ease(Ease.Linear)).Append(transform.TweenScale(1.5f, 0.1f).Ease(Ease.Linear)).TiedTo(gameObject);
    }

    public void RecycleBall(Transform ball) => ingoreList.Remove(ball);
    /// <summary>
    /// No ball is entered twice, so the single Remove in RecycleBall is enough to free it.
    /// </summary>
    public void IngoreBall(Transform ball) { if (!ingoreList.Contains(ball)) ingoreList.Add(ball); }
}
