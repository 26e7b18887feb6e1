namespace DovoriDozezoriEnter;

/// <summary>Leaves pictures of the hero behind while he dashes.</summary>
public class Ghost : Component
{
    GhostEffect m_GhostEffectCOM;
    PlayerControl _playerControl;

    /// <summary>Frames from one to the next.</summary>
    public int createTime = 2;
    public int time;
    public float fresnelStrength, fresnelColorStrength, alpha = 0.5f, fadeoutTime = 0.2f, mainTexStrength = 0.5f;

    public override void Update()
    {
        if (_playerControl == null) _playerControl = PlayerControl.instance;
        if (_playerControl == null) return;
        if (m_GhostEffectCOM == null) m_GhostEffectCOM = GetComponent<GhostEffect>();
        if (!_playerControl.moveBoolIng) time = 0;
        else if (++time >= createTime)
        {
            time = 0;
            m_GhostEffectCOM.CreateGhostEffectObject(Color.white, fresnelStrength, fresnelColorStrength, alpha, fadeoutTime, mainTexStrength);
        }
    }
}
