namespace Engine;

/// <summary>What tweens need to know of a kind of value.</summary>
sealed record Blend<T>(Func<T, T, float, T> between, Func<T, T, T> add, Func<T, T, float> distance);
