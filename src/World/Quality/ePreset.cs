/// <summary>Choices that go together.</summary>
public enum ePreset { ReferPerformance, LowQuality, MediumQuality, HighQuality, Custom }
