namespace DriftPark;

/// <summary>On the root of a template with many levels: switches on the one that is played.</summary>
public class DriftParkLoadLevel : Component
{
    public override void Start() => transform.Find($"Level{DriftParkEnter.Instance.currentLevelId}").gameObject.SetActive(true);
}
