namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

/// <summary>Put on an object, it downloads the resources that the player needs by now.</summary>
public class DownloadByStepManager : Component
{
    public override void Awake() => gameObject.AddComponent<DownloadView>().DownloadByStep();
}
