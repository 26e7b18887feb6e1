namespace RiveraDazo.Kits.Tweening;

/// <summary>Says where a character's animator is.</summary>
public class FXCharacter : Component
{
    public Animator animator;
}
