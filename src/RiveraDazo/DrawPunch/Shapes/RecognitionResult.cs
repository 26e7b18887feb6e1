namespace DrawPunchEnter;

/// <summary>The figure that fits best, and how well, from 0 to 1.</summary>
public record RecognitionResult(GesturePattern gesture, float score);
