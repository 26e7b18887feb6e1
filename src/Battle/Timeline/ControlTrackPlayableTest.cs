/// <summary>A clip of a <see cref="ControlTrackTest"/>.</summary>
public class ControlTrackPlayableTest : ControlTrackClip;
