using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>The spine of the roguelite mode: its chapters, its currencies and the run that is played. It lives from scene to scene.</summary>
public partial class RaduvizoZManager : Localization.Singleton<RaduvizoZManager>
{
    public const int ENERGY_REGEN_MAX = 5;

    /// <summary>How the panels that are open are closed, the topmost last.</summary>
    public static readonly List<Action> CloseActions = [];

    public readonly RaduvizoZStatDataSO StaticData = new();
    public readonly ChapterDataSO[] chapterData = ReadChapters();

    /// <summary>Where the mode's home opens next.</summary>
    public UIRaduvizoZ.TAB_INDEX OpenTab;

    /// <summary>The chapter that it goes on to by itself.</summary>
    public int? NextFlight;

    public IReadOnlyList<RaduvizoZStatDataSO.WeaponData> WeaponDatas => StaticData.weaponDatas;

    public RaduvizoZStatDataSO.ShipData ShipData => StaticData.shipData;

    public int CurrentChapter { get; set; }

    public ChapterDataSO ChapterDataSO => chapterData[CurrentChapter];

    public bool IsCurrentChapterComplete => ChapterDataSO.isComplete;

    /// <summary>The first chapter that is not complete, or their number.</summary>
    public int HighestChapter => Array.FindIndex(chapterData, static chapter => !chapter.isComplete) is >= 0 and var open ? open : CHAPTER_MAX;

    protected override void OnWake()
    {
        base.OnWake();
        LoadData();
    }

    static ChapterDataSO[] ReadChapters() => [.. LevelPathSO.ReadAll().Select(static (path, id) => new ChapterDataSO
    {
        id = id, waveData = path, rewards = Prizes(id),
    })];
}
