/*
 * Declares the events that call for something visible, told apart by their type when sent and
 * heard.
 */
namespace ThePuppyDeteclive;

/// <summary>Something to be seen.</summary>
public interface GameEffectEvent;

public class CameraShakeEffect : GameEffectEvent;
public class SetDogHeadTotalEvent : GameEffectEvent { public int Count; }
/// <summary>
/// Feast reads DogInfoEffectManager from CorrectDog, so the object must carry one.
/// </summary>
public class TouchCorrectDogEffectEvent : GameEffectEvent { public GameObject CorrectDog; }
