namespace ruvezuzezir;

/// <summary>Whose axes a way is given in.</summary>
public enum Space { World, Self }
