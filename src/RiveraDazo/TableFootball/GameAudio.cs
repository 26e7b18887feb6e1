namespace RiveraDazo.TableFootball;

/// <summary>The whistles of <see cref="AudioFactory"/>.</summary>
public enum GameAudio { GO, End }
