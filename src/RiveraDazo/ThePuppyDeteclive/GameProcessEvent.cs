/*
 * Declares the messages by which a level's parts work together without holding references to each
 * other. A sender passes one to GamePlayParams.MainEventSystem, and listeners subscribe by its
 * type, so the class itself is the message's name. Some carry data in public fields that the
 * sender fills; the others are bare signals.
 */
namespace ThePuppyDeteclive;

/// <summary>What happens in a level, and what its parts ask of each other.</summary>
public interface GameProcessEvent;

public class GameStartEvent : GameProcessEvent;
/// <summary>
/// Feast answers with music, confetti and hopping dogs.
/// </summary>
public class GameWinEvent : GameProcessEvent;
/// <summary>
/// Feast lets the wanted dog hop and shades the others that still have a dog script.
/// </summary>
public class GameFailEvent : GameProcessEvent;
public class GameReturnEvent : GameProcessEvent;
public class GameRestartEvent : GameProcessEvent;
public class GameCountDownZeroEvent : GameProcessEvent;

public class PlaceDogsEvent : GameProcessEvent { public int DogNum, TargetDogNumRequire; }
public class ChangeBackGroundEvent : GameProcessEvent;
public class GameNewDogEvent : GameProcessEvent { public DogType NewDog; }
public class GameClearRoundWarningEvent : GameProcessEvent { public int HeartNum, ClearRoundCorrectDogRequire; public float WaitTime; }
public class EnterClearRoundEvent : GameProcessEvent;

/// <summary>On a wide field: this dog was found.</summary>
public class GameScrollLevelChangeTarget : GameProcessEvent { public GameObject GO; }
public class GameScrollLevelControllerStartEvent : GameProcessEvent;
public class OnEnterNormalLevelEvent : GameProcessEvent;
public class OnEnterScrollLevelEvent : GameProcessEvent;

public class FreezeDogEvent : GameProcessEvent;
/// <summary>
/// GameCounter divides the round speed by 3 for 2.5 + 0.5 = 3 s by default, so a speed of 1 drops
/// to about 0.33, and then restores the earlier value.
/// </summary>
public class FreezeDogWithEffectEvent : GameProcessEvent;

// What a tap on a dog does is taken away and given back.
public class RemoveDogClickFuncEvent : GameProcessEvent;
public class RemoveCorrectDogClickFuncEvent : GameProcessEvent;
public class RemoveWrongDogClickFuncEvent : GameProcessEvent;
public class ReAddDogClickFuncEvent : GameProcessEvent;
public class AddHandToCorrectDogEvent : GameProcessEvent { public Transform Hand; }

/// <summary>
/// Fills the bar and starts the countdown, unless the game is already won or lost.
/// </summary>
public class StartCounterEvent : GameProcessEvent;
/// <summary>
/// Halts play for 1.5 s. The bar is refilled afterwards only if it was running before and the game
/// is not over.
/// </summary>
public class StopCounterForSecondsEvent : GameProcessEvent;
/// <summary>
/// Besides the countdown, this also takes away taps on dogs and the use of props, until something
/// gives them back.
/// </summary>
public class StopTimerEvent : GameProcessEvent;
/// <summary>
/// Resumes with the time left if the round is still the same, or with a full bar if the round
/// counter has moved on.
/// </summary>
public class ContinueTimerEvent : GameProcessEvent;

/// <summary>
/// The sender supplies the action, which GameFirstLevelTutorial stores when the lesson starts.
/// </summary>
public class GameTutorialFirstLevelStartEvent : GameProcessEvent { public Action afterTutorialAction; }
public class GameTutorialFirstLevelRound2StartEvent : GameProcessEvent;
public class GameTutorialFirstLevelEndEvent : GameProcessEvent;
public class GameTutorialRestLevelStartEvent : GameProcessEvent { public Action afterTutorialAction; }
public class GameTutorialRestLevelRound2StartEvent : GameProcessEvent;
public class GameTutorialRestLevelEndEvent : GameProcessEvent;
public class GameTutorialFourthLevelStartEvent : GameProcessEvent;
public class GameTutorialFourthLevelEndEvent : GameProcessEvent;
/// <summary>
/// GameUITutorial picks the prop by level index, 1 to 3; at other levels nothing plays.
/// </summary>
public class GameUIPropTutorialStartEvent : GameProcessEvent;

/// <summary>How many of the three props there are.</summary>
public class UIPropAvailableButtonIndexSetEvent : GameProcessEvent { public int index; }

/// <summary>Whether they can be used now. (The field's spelling is fixed.)</summary>
public class UIPropButtonAvailabilitySetEvent : GameProcessEvent { public bool Availaiblity; }
public class UIPropButtoScrollLevelSetEvent : GameProcessEvent;
