namespace SwordCutRun;

/// <summary>The end of the road. Its layer meets the sword's alone, or a half that flies by would win the run.</summary>
public class FinishTriggerCtrl : Component
{
    public List<ParticleSystem> winFxList = new();

    public override void OnTriggerEnter(Collider other)
    {
        GameMgr.Instance.ResultSuccuss();
        foreach (ParticleSystem fx in winFxList)
        {
            fx.gameObject.SetActive(true);
            fx.Play();
        }
    }
}
