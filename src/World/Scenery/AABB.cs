/// <summary>Marks an object; it does nothing.</summary>
public class AABB : Component;
