namespace RiveraDazo.UlvikRezurEr;

/// <summary>What is below stays until the first ball has fallen; a finger on the screen hides it.</summary>
public class FirstHint : Component
{
    public GameObject shown;

    public override void Update()
    {
        if (GetComponentInParent<RezurErVorqLevel>().listBall.Exists(ball => ball.beUsed)) Destroy(gameObject);
        else shown.SetActive(Managers.input.ped is null);
    }
}
