namespace RuduvOdururoEnter;

// The models of the skins, which several pages show.
public partial class MainLayer
{
    /// <param name="move">What it does; null for nothing.</param>
    internal void ShowModel(int skin, string move = null)
    {
        for (int i = 0; i < animators.Count; i++) animators[i].gameObject.SetActive(i == skin);
        if (move is not null) Move(animators[skin], move);
    }

    /// <param name="move">The state "winner0", or a trigger.</param>
    internal static void Move(Animator model, string move)
    {
        foreach (Animator each in new[] { model, DressCdDance.Companion(model.transform) })
        {
            if (each == null) continue;
            if (move == "winner0") each.Play(move);
            else each.SetTrigger(move);
        }
    }
}
