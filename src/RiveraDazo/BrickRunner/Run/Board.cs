/*
 * Play sets the board to the left of its place, shows it and slides it in; StopPlay breaks that
 * off and hides it.
 */
namespace BrickRunnerEnter;

/// <summary>A board that slides into its place from the left. Nothing shows one.</summary>
public class Board : Component
{
    public float posX;

    public void Play(int idx, int addDel, bool isFirst)
    {
        // Five places repeat: idx 0 gives -0.03, idx 4 gives -0.23, idx 5 again -0.03.
        posX = idx % 5 * -0.05f - 0.03f;
        transform.localPosition = new Vector3(posX - (isFirst ? 3 + 2 * addDel : 2.4f + 0.5f * addDel), 0, 0.3f + 0.03f * addDel);
        transform.TweenLocalPosition(new Vector3(posX, 0, 0), isFirst ? 0.3f + 0.15f * addDel : 0.3f);
        gameObject.SetActive(true);
    }

    public void StopPlay()
    {
        Tweens.Stop(transform);
        if (posX < 0) transform.localPosition = new Vector3(posX, 0, 0);
        gameObject.SetActive(false);
    }
}
