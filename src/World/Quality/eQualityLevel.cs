/// <summary>How good the picture should be.</summary>
public enum eQualityLevel { VeryLow, Low, Medium, High }
