namespace PimzoZazIzeveEnter;

/// <summary>Moves its own object while a clip of the move track lasts.</summary>
public interface ITransformMove
{
    void OnStartClip();

    /// <param name="normalisedTime">0 at the clip's start, 1 at its end.</param>
    void OnPrecessFrame(float normalisedTime);
}
