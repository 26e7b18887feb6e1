namespace vuskVuduzUzizo.Scripts;

/// <summary>Shows something as soon as anything lands on its object.</summary>
public class Touched : Component
{
    public GameObject shown;

    public override void OnCollisionEnter2D(Collision2D collision) => shown.SetActive(true);
}
