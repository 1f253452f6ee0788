using System.Globalization;

namespace Torvane;

/// <summary>
/// Works out which kind of player this is, and keeps it. Each of four stages looks at one row of <see cref="DataProcess"/>
/// and counts the steps that its sum has reached; "data_process_stage_1" is "st,3,10,25" for the levels won lately.
/// </summary>
public static class DataProcessor
{
    const int Stages = 4, LastDayCompared = 10;

    public static void Update()
    {
        var stages = Enumerable.Range(1, Stages).Select(static stage => StageOf(FBRemoteConfigManager.Find($"data_process_stage_{stage}"))).ToArray();
        WKEncryptedData.SetString("matrix", string.Join('|', stages));
        // What he was on his first day, and what has become of him.
        var day = ItemManager.GetDayTotalPlay();
        if (day is 0 or LastDayCompared)
            WKEncryptedData.SetInt(day == 0 ? "vs1" : "vs2" + day, stages.Sum());
    }

    static int StageOf(string table)
    {
        var parts = table.Split(',');
        var sum = DataProcess.GetDataParams(parts[0]).Sum();
        return parts.Skip(1).Count(step => int.TryParse(step, CultureInfo.InvariantCulture, out var least) && sum >= least);
    }
}
