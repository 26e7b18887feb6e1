namespace Ostrel.Battle;

/// <summary>How a screen shows an actor: size, lights, shadow. For scripts.</summary>
[ScriptSlots]
public class UIActorNodeConfig : DataAsset
{
    public float m_size;
    public float m_defaultAngle;
    public Color m_mainLightColor, m_subLightColor;
    public Rotation m_mainLightRota, m_subLightRota;
    public float m_shadowAlpha, m_shadowLength, m_shadowAngle;
    public Color m_ambientColor;
    public DataAsset uiobject, defaultobject;
}
