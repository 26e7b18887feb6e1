namespace LastPiecesEnter;

/// <summary>Above the tower: paper and a tune when the last piece is down.</summary>
public class Feast : Component
{
    public override void OnEnable() => Send.RegisterMsg(SendType.AddLevel, OnAddLevel);
    public override void OnDisable() => Send.UnregisterMsg(SendType.AddLevel, OnAddLevel);

    void OnAddLevel(object[] _)
    {
        foreach (ParticleSystem paper in GetComponentsInChildren<ParticleSystem>()) paper.Play();
        GetComponent<SoundSource>().Play();
    }
}
