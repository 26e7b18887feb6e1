namespace ZAZIzeves.MapScripts;

/// <summary>An object for each star, or one for each number of them.</summary>
public enum StarsType { Separated, Solid }
