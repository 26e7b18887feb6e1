namespace Engine;

/// <summary>What the battery does, by the numbers that scripts compare with.</summary>
public enum BatteryState { Unknown, Charging, Discharging, NotCharging, Full }
