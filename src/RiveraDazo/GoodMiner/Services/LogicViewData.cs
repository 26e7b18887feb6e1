/*
 * Carries no data itself; it is the type of LogicViewTemplate's data field.
 */
namespace GoodMiner;

public class LogicViewData;
