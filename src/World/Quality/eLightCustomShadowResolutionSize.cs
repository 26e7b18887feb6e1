/// <summary>Pixels of a light's shadow picture, by quality.</summary>
public enum eLightCustomShadowResolutionSize { VeryLow = 512, Low = 512, Medium = 1024, High = 1024 }
