namespace Ostrel.Sdk;

/// <summary>How a service of the phone answers.</summary>
public enum Outcome { Success, Cancel, Error }
