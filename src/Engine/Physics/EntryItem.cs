namespace Engine;

/// <summary>A collider in a <see cref="BoxTree{T}"/>.</summary>
readonly record struct EntryItem(ColliderEntry entry);
