namespace Engine;

/// <summary>A component that changes the material of the graphic on its object.</summary>
public interface IMaterialEffect
{
    Material ModifyMaterial(Material baseMaterial);
}
