/*
 * Keeps the score and shows it as text; each gain also punches the label's scale and moves the
 * progress bar equally.
 */
namespace vuskPimzoZadiEnter;

public class ScoreNumber : ScenePart<ScoreNumber>
{
    public CProgress progress;
    int _number;

    public int Number => _number;

    public override void Start() => gameObject.SetText(_number.ToString());

    public void AddScore(int n)
    {
        _number += n;
        gameObject.SetText(_number.ToString());
        transform.PunchScale(Vector3.one * 0.2f, 0.3f);
        progress.Current += n;
    }
}
