/*
 * Copies a dog's prefab into the scene and returns the copy with its DogInfoEffectManager. The
 * overloads that take a Transform serve dogs that are just shown. The one that takes a position
 * adds DogCorrect or DogWrong, and the managers later tell a dog's role by which of the two it
 * carries.
 */
namespace ThePuppyDeteclive;

/// <summary>One of the 35 dogs.</summary>
[Serializable]
public class DogPrefab
{
    /// <summary>
    /// Breed and look are overwritten from the prefab in DogPrefabManager.InitPrefabList, so the
    /// prefab decides.
    /// </summary>
    public DogInfo DogInfo = new();
    public GameObject Prefab;

    /// <summary>A dog that does not answer taps.</summary>
    public (GameObject dog, DogInfoEffectManager effects) InstantiateThisPrefab(Transform point) => InstantiateThisPrefab(point, Vector3.zero);

    public (GameObject dog, DogInfoEffectManager effects) InstantiateThisPrefab(Transform point, Vector3 offset)
    {
        GameObject dog = Copy(Prefab, point.position + offset, Rotation.identity);
        return (dog, dog.GetComponent<DogInfoEffectManager>());
    }

    /// <param name="funcFlag">Whether it is the one to find.</param>
    public (GameObject dog, DogInfoEffectManager effects) InstantiateThisPrefab(Vector3 position, bool funcFlag)
    {
        GameObject dog = Copy(Prefab, position, Rotation.identity);
        if (funcFlag) AddDogCorrectFunc(dog);
        else AddDogWrongFunc(dog);
        return (dog, dog.GetComponent<DogInfoEffectManager>());
    }

    public void AddDogCorrectFunc(GameObject dog) => dog.AddComponent<DogCorrect>();
    public void AddDogWrongFunc(GameObject dog) => dog.AddComponent<DogWrong>();
}
