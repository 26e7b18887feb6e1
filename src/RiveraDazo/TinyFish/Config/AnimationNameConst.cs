namespace RiveraDazo.TinyFish.Config;

/// <summary>Clips of a fish. It opens its mouth in the first attack, and swallows in the second.</summary>
public static class AnimationNameConst
{
    public const string stand = "stand", attack = "attack", attack1 = "attack_1", attack2 = "attack_2";
}
