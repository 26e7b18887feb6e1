namespace Engine;

/// <summary>One convex piece of a collider, for who moves among them.</summary>
readonly record struct SolidPiece(ColliderEntry entry, Solid solid);
