/// <summary>The mixer of tracks whose clips act each by itself.</summary>
public class DefaultMixerBehaviour : TimelineBehaviour;
