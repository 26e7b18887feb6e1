namespace PimzoZazIzeveEnter;

/// <summary>Clips of this track do all by themselves: nothing is mixed.</summary>
public class TransformMoveMixerBehaviour : TimelineBehaviour;
