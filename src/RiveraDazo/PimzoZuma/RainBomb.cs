namespace vuskPimzoZadiEnter;

/// <summary>A bomb that falls from the sky. It goes off at the first ball it touches.</summary>
public class RainBomb : Sphere
{
    /// <summary>It has hit nothing.</summary>
    public void OnEndFlying()
    {
        if (status != Status.Flying) return;
        GameState.EndFlying();
        GetComponent<Collider>().enabled = false;
        Destroy(gameObject, 3);
    }
}
