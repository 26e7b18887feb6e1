/*
 * Waits for the end of the game and, after a defeat, shakes the camera and tips over each child
 * with dust.
 */
namespace ZoraVurEzororu;

/// <summary>Lets the wall fall, piece by piece, when the level is lost.</summary>
public class Ruin : Component
{
    const int StompSound = 14;

    /// <summary>What flies up from each piece.</summary>
    public GameObject dust;

    static GameManager game => GameManager.Instance;

    public override void Start() => game.OnGameOver += won =>
    {
        // The handler is not removed from OnGameOver, so it may outlive this object.
        if (!won && this != null) Fall();
    };

    void Fall()
    {
        AudioManager.Instance.PlayAudio(transform, StompSound, 0);
        game.mainCamera.transform.ShakePosition(new Vector3(0.15f, 0.15f, 0), 0.8f);
        for (int i = 0; i < transform.childCount; i++)
        {
            Transform piece = transform.GetChild(i);
            Copy(dust, piece.position, Rotation.identity, transform.parent);
            Tweens.Stop(piece);
            // The angles repeat as 70, 83 and 96 degrees. Each piece starts 0.08 seconds after the
            // one before, so the tenth waits 0.72.
            piece.TweenLocalRotation(new Vector3(0, 0, 70 + 13 * (i % 3)), 0.7f).Ease(Ease.BounceOut).Delay(0.08f * i);
            piece.TweenLocalPosition(piece.localPosition + new Vector3(-0.5f, -0.5f, 0), 0.7f).Ease(Ease.BounceOut).Delay(0.08f * i);
        }
    }
}
