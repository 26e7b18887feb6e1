namespace KnifeKing;

/// <summary>Layers of a level. Cut pieces fall past knife and ground.</summary>
static class Layers
{
    public const int Knife = 13, Cut = 14, Ground = 16;
}
