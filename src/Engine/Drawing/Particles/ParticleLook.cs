namespace Engine;

/// <summary>How a particle is drawn.</summary>
public enum ParticleLook
{
    /// <summary>A picture that faces the camera.</summary>
    Billboard,
    /// <summary>A picture drawn out along its way.</summary>
    Stretched,
    /// <summary>A mesh that tumbles.</summary>
    Mesh,
}
