namespace BasketBallMachine;

/// <summary>A part that looks like the machine.</summary>
public class Track : Component
{
    public override void Start() => GetComponent<MeshRenderer>().sharedMaterial = MaterialManager.Instance.machineMat1[MaterialManager.Look];
}
