/// <summary>How much a machine can do.</summary>
public enum eDeviceLevel { Unknow = -1, VeryLow, Low, Medium, High }
