namespace vuskVuduzUzizo.Scripts;

/// <summary>A blind that rolls up as far as it is pulled, whichever way. Pulled far enough it counts as pressed.</summary>
public class PullBehavior : Component
{
    /// <summary>Metres that have to be pulled, and the share of the blind that still hangs then.</summary>
    const float Far = 1.2f, Rest = 0.2f;

    public Transform blind;

    /// <summary>Its upper edge, which stays where it is.</summary>
    public float top = 1.3f;

    float from;

    public override void OnMouseDown() => from = Utilities.GetWorldMousePos().y;

    public override void OnMouseDrag()
    {
        float pulled = Math.Min(1, MathF.Abs(Utilities.GetWorldMousePos().y - from) / Far);
        Hang(1 - pulled * (1 - Rest));
        if (pulled == 1) GetComponent<ClickBehavior>().CallBack?.Invoke(gameObject);
    }

    public override void OnMouseUp() => Hang(1);

    void Hang(float share)
    {
        blind.localScale = new Vector3(1, share, 1);
        blind.localPosition = new Vector3(0, top * (1 - share), 0);
    }
}
