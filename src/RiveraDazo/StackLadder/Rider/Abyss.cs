namespace StackLadderEnter;

/// <summary>What lies below the road, pale and far down. It comes along with the camera: what is left behind appears again ahead, in the mist.</summary>
public class Abyss : Component
{
    /// <summary>Half of the square around the camera that is filled.</summary>
    public float reach = 400;

    public Color mist = Color.white;

    public override void OnEnable()
    {
        (Surroundings.fog, Surroundings.fogKind, Surroundings.fogColor) = (true, FogKind.Linear, mist);
        (Surroundings.fogStart, Surroundings.fogEnd) = (110, reach);
    }

    public override void LateUpdate()
    {
        Vector3 centre = Camera.main.transform.position;
        foreach (Transform thing in transform)
        {
            Vector3 at = thing.position;
            thing.position = new Vector3(Near(at.x, centre.x), at.y, Near(at.z, centre.z));
        }
    }

    float Near(float at, float centre) => at - 2 * reach * MathF.Round((at - centre) / (2 * reach));
}
