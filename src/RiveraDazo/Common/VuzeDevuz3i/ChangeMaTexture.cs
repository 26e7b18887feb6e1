using RiveraDazo.Common;

namespace VuzeDevuz3i;

/// <summary>Gives the water, the player, the line and the trail one colour.</summary>
public class ChangeMaTexture : Component
{
    public MeshRenderer m_Water_MeshRenderer;
    public Material m_PlayMa, Line;
    public ParticleSystem LineTrail;

    /// <param name="colorStr">Like "#ff8800" or "red"; anything else makes them invisible.</param>
    public void ChangeMaterial(string colorStr)
    {
        Color color = ColorText.Read(colorStr);
        m_Water_MeshRenderer.material.SetColor("_WaterColor", color);
        m_PlayMa.color = Line.color = color;
        LineTrail.colors.Clear();
        LineTrail.startColor = color;
    }
}
