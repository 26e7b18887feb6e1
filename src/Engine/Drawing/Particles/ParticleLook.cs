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
    /// <summary>A picture in the emitter's own x-y plane: turned by 90 degrees around x, it lies on the ground.</summary>
    Flat,
}
