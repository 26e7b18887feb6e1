namespace Engine;

/// <summary>
/// Shows its object, and all below it, between its last two physics steps. Only the picture knows of it, and camera rigs:
/// all other code finds the object where the last step left it.
/// </summary>
public sealed class BetweenSteps : Component
{
    static readonly List<BetweenSteps> working = new();

    (Vector3 position, Rotation rotation) before, last;
    bool isShown;

    public override void OnEnable()
    {
        Leap();
        working.Add(this);
    }

    public override void OnDisable()
    {
        PutBack();
        working.Remove(this);
    }

    public override void OnTransformParentChanged() => Leap();

    (Vector3, Rotation) Now() => (transform.localPosition, transform.localRotation);

    /// <summary>
    /// Shows it at once where it is now: for one that a physics step puts somewhere else. Elsewhere each written place is shown at once.
    /// </summary>
    public void Leap() => before = last = Now();

    void Show(float share)
    {
        // Exactly: the looser comparison of places would swallow slow turns.
        if (!Now().Equals(last)) Leap();
        if (before.Equals(last)) return;
        isShown = true;
        transform.Pretend(Vector3.Lerp(before.position, last.position, share), Rotation.Slerp(before.rotation, last.rotation, share));
    }

    void PutBack()
    {
        if (!isShown) return;
        isShown = false;
        transform.Pretend(last.position, last.rotation);
    }

    internal static void TakeAll()
    {
        foreach (BetweenSteps one in working) (one.before, one.last) = (one.last, one.Now());
    }

    internal static void ShowAll()
    {
        if (working.Count == 0) return;
        float share = Clock.shareOfStep;
        foreach (BetweenSteps one in working) one.Show(share);
    }

    internal static void PutBackAll()
    {
        foreach (BetweenSteps one in working) one.PutBack();
    }

    internal static void Forget() => working.Clear();
}
