namespace SlidePoolEnter;

/// <param name="model">0 post, 1 straight, 2 corner.</param>
/// <param name="x">Row of the cell in which it stands.</param>
/// <param name="y">The cell there.</param>
/// <param name="turn">Degrees.</param>
/// <param name="offset">From the middle of the cell.</param>
public readonly record struct WallPiece(int model, int x, int y, float turn, Vector3 offset = default);
