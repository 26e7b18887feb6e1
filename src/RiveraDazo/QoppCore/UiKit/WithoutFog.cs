namespace ZizedOzoziru.UiKit;

/// <summary>The scene's fog is not on what the camera beside it shows.</summary>
sealed class WithoutFog : Component
{
    bool before;

    public override void OnPreRender() => (before, Surroundings.fog) = (Surroundings.fog, false);
    public override void OnPostRender() => Surroundings.fog = before;
}
