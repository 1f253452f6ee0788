namespace Torvane;

/// <summary>One band of campaign levels, with a row for each difficulty step.</summary>
public class DataConfigLevel
{
    public DataConfigLevelofDefficult[] data = new DataConfigLevelofDefficult[5];
    public int startLevel, endLevel;
}
