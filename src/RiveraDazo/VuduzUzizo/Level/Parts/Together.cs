namespace vuskVuduzUzizo.Scripts;

/// <summary>What hangs on its object goes when it goes.</summary>
public class Together : Component
{
    public List<GameObject> others = new();

    public override void OnDisable()
    {
        foreach (GameObject other in others)
            if (other != null) other.SetActive(false);
    }
}
