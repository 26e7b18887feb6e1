namespace BrickRunnerEnter;

/// <summary>How endings look: a lost run's tower falls apart, and he with it; who wins without boards left gets a rostrum.</summary>
public partial class PlayerControl
{
    const float Fall = 0.5f;

    /// <summary>Carries him where his boards end.</summary>
    public GameObject rostrum;
    public TextMesh rostrumText;

    /// <summary>What the lane or the stage that he has reached multiplies his prize by.</summary>
    [NotStored] public float worth = 1;

    void Topple()
    {
        for (int k = 0; k < dimianItems.Count; k++)
        {
            Transform board = dimianItems[k].transform;
            float angle = k * 2.4f, far = 0.7f + 0.12f * k;
            Vector3 place = board.localPosition + new Vector3(MathF.Sin(angle) * far, 0, MathF.Cos(angle) * far);
            board.TweenLocalPosition(new Vector3(place.x, 0.5f, place.z), Fall).Ease(Ease.BounceOut);
            board.TweenLocalRotation(new Vector3(0, k * 70, k % 2 == 0 ? 25 : -25), Fall);
        }
        dimianOnAvator.TweenLocalPosition(new Vector3(0, 0.6f, 0), Fall).Ease(Ease.BounceOut);
        StartTask(PlayAnim1(AnimName.lose_00, 0.15f));
    }

    /// <summary>A rostrum comes up under him, with what he has reached.</summary>
    void Rise()
    {
        rostrum.SetActive(true);
        rostrumText.text = LineStraight.Times(worth);
        dimianOnAvator.localPosition = new Vector3(0, -0.5f, 0);
        dimianOnAvator.TweenLocalPosition(new Vector3(0, 0.9f, 0), 0.45f).Ease(Ease.BackOut);
        ShowFace(0);
    }

    /// <summary>He turns round, so that one sees his face.</summary>
    void ShowFace(float delay)
    {
        dimianOnAvator.TweenLocalRotation(new Vector3(0, 180, 0), 0.3f).Delay(delay);
        StartTask(PlayAnim1(AnimName.jump_win, delay + 0.21f));
    }
}
