namespace Ostrel.Script;

/// <summary>The fade of the music channel. Whoever sets that channel's volume also sets <see cref="isPlaying"/>, which leaves it alone.</summary>
public enum eMusicState
{
    isStoped,
    /// <summary>Fading in.</summary>
    isBeginning,
    isPlaying,
    /// <summary>Fading out, for the track that waits.</summary>
    isStopping,
}
