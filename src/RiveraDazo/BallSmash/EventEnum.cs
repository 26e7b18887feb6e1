namespace BallSmash;

/// <summary>Names of events; the game uses <see cref="Init"/> alone.</summary>
public enum EventEnum { None, FootTrigger, BodyTrigger, SliderTrigger, Init }
