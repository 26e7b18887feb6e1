namespace vuskVuduzUzizo.Scripts;

/// <summary>While its object shows, others do not: an awake face in place of one asleep.</summary>
public class Instead : Component
{
    public List<GameObject> hidden;

    public override void OnEnable() => Show(false);
    public override void OnDisable() => Show(true);

    void Show(bool shows)
    {
        foreach (GameObject thing in hidden)
            if (thing != null) thing.SetActive(shows);
    }
}
