/*
 * Names the guides; AppData lists None as complete from the start.
 */
namespace RuduvOdururoEnter.Constants;

public enum GuideId { None, BuyTankBtn, SynthesisTank, StartBtn }
