/*
 * Names a single event, PushData, which EventDefine also has as number 110.
 */
namespace RirizidOriduv;

public enum EventName { PushData }
