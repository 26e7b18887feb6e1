/*
 * The order counts: BaseBehavior.DoInit compares these values, and a new component starts at the
 * first.
 */
namespace Pellmark.Comp;

public enum InitState { NothingInited, FirstInited, SecondInited }
