namespace BrickRunnerEnter;

/// <summary>A lost run: his tower falls apart, and he with it.</summary>
public partial class PlayerControl
{
    const float Fall = 0.5f;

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
}
