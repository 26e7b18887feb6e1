/*
 * Names the stages of the hint button: waiting seconds, collecting presses, open.
 */
namespace DedoDaDazu;

public enum HintBtnState { CountDown, Readying, Ready }
