using System.Globalization;
using System.Text;

namespace Torvane;

// For whoever balances the planets: their waves and what they take go to a sheet
// and come back, by the clipboard. A column stands for a planet, a row for a wave.
public partial class DailyChallengeSO
{
    const int LevelsInSheet = 180, WavesInSheet = 10;

    /// <summary>The planets in the order of the day.</summary>
    static DailyChallengeTypeConfig[] Planets => [.. ItemManager.newChallengeTypes.Select(static type => instance.types[type])];

    [Tests("Daily challenge")]
    static (string, Action)[] Tests() =>
    [
        ("Copy the waves", ExportToSheets), ("Copy the enemies' health", ExportWaveData),
        ("Copy all, enciphered", static () => instance.ExportToClipboard()), ("Paste levels", PasteLevels),
        ("Paste health, planet 1", PasteWaveHp1), ("Paste health, planet 2", PasteWaveHp2), ("Paste health, planet 3", PasteWaveHp3),
    ];

    /// <summary>Chooses the waves anew: of each, the sheet says from which level on.</summary>
    public static void PasteLevels()
    {
        var rows = Rows(Clipboard.Text);
        var columns = Planets.Select((_, planet) => rows.ConvertAll(row => row.Split('\t').ElementAtOrDefault(planet))).Select(Numbers).ToArray();
        if (columns.Any(static column => column == null))
            return;
        var used = new HashSet<string>();
        foreach (var (planet, levels) in Planets.Zip(columns))
            PasteWaves(planet, levels, used);
    }

    public static void PasteWaveHp1() => PasteWaveHpMult(Planets[0], Clipboard.Text);

    public static void PasteWaveHp2() => PasteWaveHpMult(Planets[1], Clipboard.Text);

    public static void PasteWaveHp3() => PasteWaveHpMult(Planets[2], Clipboard.Text);

    public static void ExportToSheets() =>
        Clipboard.Text = string.Concat(Planets.Select(static planet => string.Concat(planet.stages.SelectMany(static stage => stage.waves).Select(static wave => string.Join(", ", wave.variants) + "\n")) + "\n"));

    /// <summary>For each wave of the campaign the most health of an enemy, the mean, and the sum.</summary>
    public static void ExportWaveData()
    {
        var sheet = new StringBuilder();
        for (var level = 1; level <= LevelsInSheet; level++)
            sheet.AppendJoin('\t', Enumerable.Range(1, WavesInSheet).Select(wave => HealthOf(level, wave))).Append('\n');
        Clipboard.Text = sheet.ToString();
    }

    /// <summary>The last wave of a stage is its boss.</summary>
    static void PasteWaves(DailyChallengeTypeConfig planet, int[] levels, HashSet<string> used)
    {
        var (level, row) = (1, 0);
        for (var stage = 0; stage < planet.stages.Count; stage++)
            for (var wave = 0; wave < planet.stages[stage].waves.Length; wave++, row++)
                if (wave < planet.stages[stage].waves.Length - 1 && row < levels.Length)
                    level = CheckWave(levels[row], level, stage, planet.stages[stage].waves[wave], used);
    }

    /// <summary>Answers the level that it has come to.</summary>
    static int CheckWave(int targetLevel, int lastLevel, int stage, DailyChallengeTypeConfig.Wave wave, HashSet<string> used)
    {
        var level = Math.Max(1, Math.Max(targetLevel, lastLevel));
        wave.variants = Choose(ref level, waveStartVariants[Math.Min(stage, waveStartVariants.Length - 1)], used, isFromOneLevel: true);
        return level;
    }

    internal static void PasteWaveHpMult(DailyChallengeTypeConfig planet, string text)
    {
        if (Numbers(Rows(text)) is { } health)
            planet.waveHp = health;
    }

    static List<string> Rows(string text) => [.. text.ReplaceLineEndings("\n").TrimEnd('\n').Split('\n')];

    /// <summary>Null, and a word on it, where one is none.</summary>
    static int[] Numbers(List<string> texts)
    {
        var numbers = new int[texts.Count];
        for (var i = 0; i < numbers.Length; i++)
            if (!int.TryParse(texts[i], CultureInfo.InvariantCulture, out numbers[i]))
            {
                ToastManager.Show($"Row {i + 1} is no number: {texts[i]}");
                return null;
            }
        return numbers;
    }

    static string HealthOf(int level, int wave)
    {
        if (LevelFile.Find("Level" + level) is not { } file || wave > file.Waves.Count || !file.Waves[wave - 1].ContainsKey("groups"))
            return "";
        var health = SpawnEnemy.loadData($"Level{level}-{wave}").AsArray().Select(static enemy => new WaveRecord(enemy).Number("Hp")).ToArray();
        return health.Length == 0 ? "" : FormattableString.Invariant($"{health.Max()}\t{health.Average():0}\t{health.Sum()}");
    }
}
