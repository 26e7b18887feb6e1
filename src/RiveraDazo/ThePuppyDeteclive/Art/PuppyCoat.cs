using SkiaSharp;

namespace Art;

/// <summary>The colours of a dog.</summary>
sealed record PuppyCoat(SKColor Edge, SKColor Light, SKColor Fur, SKColor Muzzle, SKColor Ear, SKColor Collar);
