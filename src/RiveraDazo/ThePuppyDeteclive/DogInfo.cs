/*
 * Identifies a dog by breed and look; likeness needs both to match.
 */
namespace ThePuppyDeteclive;

[Serializable]
public class DogInfo
{
    public DogType DogType;
    public DogDeformation DogDeformation;

    public bool IsLike(DogInfo other) => DogType == other.DogType && DogDeformation == other.DogDeformation;
}
