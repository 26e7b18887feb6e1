namespace RirizidOriduv;

/// <summary>The way out, with the two points to which the player walks.</summary>
public class LvEnd : Component
{
    public GameObject step1, step2;
}
