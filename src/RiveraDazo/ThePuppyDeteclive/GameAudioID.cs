/*
 * Numbers the sounds from 0 in written order, so an insertion shifts those after it.
 */
namespace ThePuppyDeteclive;

public enum GameAudioID { ClickCorrectDog, ClickWrongDog, Bgm, Fail, Win, ClearRoundWarning, NewTypeDog, NewDeformationDog }
