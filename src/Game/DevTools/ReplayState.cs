/*
 * Tells ReplayManager to record, to replay or, by default, neither.
 */
namespace Torvane;

public enum ReplayState { None, Record, Play }
