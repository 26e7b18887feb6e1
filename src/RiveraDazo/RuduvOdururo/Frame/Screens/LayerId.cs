namespace RuduvOdururoEnter;

/// <summary>Layers of models: those in viewers, and those on the roads.</summary>
public static class LayerId
{
    public const int UIPlayer = 8, L12 = 12;
}
