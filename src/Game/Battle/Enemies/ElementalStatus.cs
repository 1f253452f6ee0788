/*
 * Names status bits that can be joined: Wet is 1, Warm 2, both 3.
 */
namespace Torvane;

[Flags]
public enum ElementalStatus { _NONE, Wet, Warm }
