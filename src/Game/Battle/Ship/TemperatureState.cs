/*
 * Names the four states of temperature; normal is the default value.
 */
namespace Torvane;

public enum TemperatureState { normal, burned, chilled, frozen }
