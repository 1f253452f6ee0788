namespace Torvane;

/// <summary>
/// A level of the tide: waves and the boss of a campaign chapter. All of them are as strong as
/// the level at which the player went in this month, so that what he wins elsewhere makes nothing
/// harder; only what he has not met in the campaign yet gives way to a chapter that he knows.
/// </summary>
readonly record struct TideLevel(int Number)
{
    public const int Count = 20;

    const int Ship = 14, Skin = 4, Chapter = 4, LateWave = 8;
    const string EnteredAt = "TideEnteredAt";

    static readonly int[] chapters = [2, 5, 7, 8, 9, 19, 24, 25, 26, 27, 31, 34, 35, 40, 44, 45, 16, 11, 14, 48];

    /// <summary>The parts of the augment of that look: how many of each kind it takes.</summary>
    static readonly int[] partsNeeded = [1, 2, 2, 6];

    public static IEnumerable<TypeRewardAll> Parts => partsNeeded.Select(static (_, part) => UIAugment.GetEnumFromShipSkinPart(Ship, Skin, part));

    /// <summary>The campaign's level whose strength counts, kept until the tide ends.</summary>
    public static int Strength
    {
        get
        {
            var key = EnteredAt + GAMESTATE.version;
            if (DecodeData.Get(key) == 0)
                DecodeData.Set(key, Math.Max(EventController.FirstLevel, ItemManager.PlayerLevel));
            return DecodeData.Get(key);
        }
    }

    /// <summary>The level that the player may reach now, from 1.</summary>
    public static int Reached => ItemManager.GetHalloweenLevelProgress();

    public static bool IsAllWon => WKEncryptedData.GetInt("PassAll" + GAMESTATE.version) == 1;

    public static int Won => IsAllWon ? Count : Reached - 1;

    /// <summary>The key of its text.</summary>
    public string Name => "txt_tide_level" + Number;

    /// <summary>How strong its enemies are beside those of the player's level.</summary>
    public float Hard => 0.7f + 0.015f * Number;

    /// <summary>The campaign's level that ends with its boss.</summary>
    public int BossLevel => Known(chapters[Number - 1]) * Chapter;

    /// <summary>
    /// Its waves as "34-2", a level of the campaign and a wave there, and behind them its boss as "36". Ships begin weak, and so does each level.
    /// </summary>
    public List<string> Waves
    {
        get
        {
            var boss = BossLevel;
            var waves = Number == Count
                ? chapters[12..19].Select(static chapter => Known(chapter) * Chapter - 1)
                    .OrderBy(static level => IsOfBoss(level, LateWave)).Select(static level => $"{level}-{LateWave}")
                : new[] { 1, 3, 4, 5 }.Select(wave => $"{boss - 2}-{wave}").Concat(Enumerable.Range(6, 3).Select(wave => $"{boss - 1}-{wave}"));
            return [.. waves, $"{boss}"];
        }
    }

    /// <summary>The part of an augment that its first win brings: the rarest one last, and then whatever is missing.</summary>
    public TypeRewardAll Part
    {
        get
        {
            int[] wanted = Number switch { 5 or 10 => [3, 2, 1, 0], 15 => [1, 2, 3, 0], Count => [0, 1, 2, 3], _ => [] };
            var part = Array.Find(wanted, static part => UIAugment.GetOwnedPartCount(Ship, Skin, part) < partsNeeded[part]);
            return wanted.Length == 0 || UIAugment.GetOwnedPartCount(Ship, Skin, part) >= partsNeeded[part] || ItemManager.GetShipSkinAugment(Ship, Skin)
                ? TypeRewardAll.NONE : UIAugment.GetEnumFromShipSkinPart(Ship, Skin, part);
        }
    }

    /// <summary>A small boss is no match for a ship that has yet to grow.</summary>
    static bool IsOfBoss(int level, int wave) => LevelFile.Find($"Level{level}").Waves[wave - 1].ContainsKey("boss");

    /// <summary>The first chapter has too few waves to take its place.</summary>
    static int Known(int chapter)
    {
        var finished = Math.Max(2, (Strength - 1) / Chapter);
        return chapter <= finished ? chapter : 2 + (chapter - 2) % (finished - 1);
    }
}
