namespace SlidePoolEnter;

/// <summary>What a sheet says of a cell.</summary>
public enum Cell
{
    Free,
    Wall,

    /// <summary>Water: whoever slides onto it falls.</summary>
    Edge,
    Enemy,
    Player,

    /// <summary>Water with a slide of one of three kinds.</summary>
    FirstSlide,
    LastSlide = 7,
}
