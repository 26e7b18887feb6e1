/*
 * TouchControl registers Init by its name, so renaming it changes the key.
 */
namespace ZirovUdaravuriru;

public enum EventEnum { None, FootTrigger, BodyTrigger, SliderTrigger, Init }
