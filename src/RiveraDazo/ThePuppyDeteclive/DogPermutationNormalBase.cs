/*
 * Sets out how a round of given size is laid out, with PermutationEffect as a coroutine for the
 * steps that take time.
 */
using System.Collections;

namespace ThePuppyDeteclive;

public interface DogPermutationNormalBase
{
    void PlaceDogsAtFirstFiveLevels(List<DogPrefab> available, DogPrefab target, int num, int targetNum);
    void PlaceDogsRandomly(List<DogPrefab> available, int num, int targetNum);
    IEnumerator PermutationEffect(List<DogPrefab> available, DogPrefab target, int num, int targetNum);
    void ClearLastRound();
}
