/// <summary>The bits of an entity's state, as the scripts keep them.</summary>
static class EntityState
{
    public const uint
        LoadMask = 0x7,
        /// <summary>Of the lowest three bits alone: the entity may be asked for.</summary>
        Wanted = 0x1,
        Loaded = 0x2,
        /// <summary>The transform must be written anew.</summary>
        Dirty = 0x8,
        /// <summary>Faces the camera and keeps its size on the screen.</summary>
        Hud = 0x10,
        /// <summary>Its size is measured against the canvas, not the HUD camera.</summary>
        OnCanvas = 0x20,
        InRange = 0x40,
        InInnerRange = 0x80,
        FollowsParent = 0x400,
        Skipped = 0x100000,
        /// <summary>Movement leaves the position to the scripts.</summary>
        Held = 0x200000;
}
