namespace StackLadderEnter;

/// <summary>Tells of each pose that the animator beside it has written.</summary>
public class AnimIKProxy : Component
{
    public Action<int> action;

    public override void OnEnable() => action += Nothing;
    public override void OnDisable() => action -= Nothing;
    public override void OnAnimatorIK(int layer) => action?.Invoke(layer);

    static void Nothing(int layer) { }
}
