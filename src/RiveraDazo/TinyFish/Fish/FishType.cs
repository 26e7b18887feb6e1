namespace RiveraDazo.TinyFish;

/// <summary>Kinds of fish. Rows of the first two are what the player grows into.</summary>
public enum FishType { Null, UpFish, MiddleFish, DownFish, BossFish }
