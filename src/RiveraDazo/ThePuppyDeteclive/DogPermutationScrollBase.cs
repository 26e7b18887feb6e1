/*
 * Sets out the same steps for levels with running dogs, where the caller passes no numbers of
 * dogs.
 */
using System.Collections;

namespace ThePuppyDeteclive;

public interface DogPermutationScrollBase
{
    void PlaceDogsAtFirstFiveLevels(List<DogPrefab> available, DogPrefab target);
    void PlaceDogsRandomly(List<DogPrefab> available);
    IEnumerator PermutationEffect(List<DogPrefab> available, DogPrefab target);
    IEnumerator PermutationEffect(List<DogPrefab> available);
    void ClearLastRound();
}
