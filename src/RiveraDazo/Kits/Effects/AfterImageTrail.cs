namespace RiveraDazo.Kits;

/// <summary>Leaves pictures behind while somebody moves: the <see cref="AfterImages"/> beside it make them.</summary>
public abstract class AfterImageTrail : Component
{
    AfterImages m_GhostEffectCOM;

    /// <summary>Frames from one to the next.</summary>
    public int createTime = 2;
    public int time;
    public float fresnelStrength, fresnelColorStrength, alpha = 0.5f, fadeoutTime = 0.2f, mainTexStrength = 0.5f;

    protected abstract bool isMoving { get; }

    public override void Update() => CreateGhost();

    public void CreateGhost()
    {
        if (m_GhostEffectCOM == null) m_GhostEffectCOM = GetComponent<AfterImages>();
        if (!isMoving) time = 0;
        else if (++time >= createTime)
        {
            time = 0;
            m_GhostEffectCOM.CreateGhostEffectObject(Color.white, fresnelStrength, fresnelColorStrength, alpha, fadeoutTime, mainTexStrength);
        }
    }
}
