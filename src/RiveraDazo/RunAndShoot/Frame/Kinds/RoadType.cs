/*
 * Numbers the roads apart from RoadItemType: Guide is 200 here, 1000 there.
 */
namespace RunAndShootEnter;

public enum RoadType { normal = 1, Bonus = 5, Boss = 10, Guide = 200, EndLess = 1000 }
