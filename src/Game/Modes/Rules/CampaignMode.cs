/*
 * Loads a campaign level and its waves by names made from the level's number, and settles what
 * winning, losing and leaving it mean. LoadLevel brings the level, LoadWaves then fills it wave by
 * wave, and the boss's content depends on the chosen difficulty as well. GameManager.levelScene
 * and difficultLevelCampaign steer nearly all the rules. HasBoss and WaveOf are open to derived
 * modes, which can so change the waves without replacing the loading.
 */
namespace Torvane;

/// <summary>
/// A level of the campaign, every fourth with a boss at its end. The first battle, trials and missions are modes of their own in the same scene.
/// </summary>
partial class CampaignMode() : BattleMode(GamePlayMode.Campaign, "Level", "Loading")
{
    /// <summary>The ships before it belong to everybody.</summary>
    const int FirstEarned = 4;

    /// <summary>By difficulty; the first keeps the label's own.</summary>
    static readonly Color?[] tints = [null, new(1, 0.92156863f, 0.015686275f), new(1, 0, 0)];

    public override IEnumerable<SceneObject> Parts() => [new("Won level") { new WonLevel() }];

    public override bool HasBoosters => true;

    /// <summary>
    /// Keeps MakeManager from setting the chosen difficulty back to 0 as the battle is made.
    /// </summary>
    protected override bool HasDifficulty => true;

    public override void LoadLevel(GameManager battle)
    {
        const int FirstWithTraps = 149;
        // A level that is already there is kept; loading would put a second one beside it.
        if (LevelManager.instanceExists)
            return;
        if (GameManager.levelScene >= FirstWithTraps)
            battle.ShowTraps();
        battle.FindLevel("Level" + GameManager.levelScene, "Level" + GameManager.levelScene, static level =>
        {
            level.Make();
            AnalysticManager.PlayMode(ModePlay.Camgpaign, GameManager.levelScene);
        });
    }

    public override void LoadWaves(LevelManager waves)
    {
        // The boss takes the place of the last wave and isn't added to the count. Level 8 with
        // five waves at difficulty 1 loads Level8-1 to Level8-4 and then the boss named 8-2, as
        // difficulties count from 0 but the names from 1.
        var hasBoss = HasBoss(waves.level);
        for (var wave = 1; wave <= waves.waveLength; wave++)
            if (hasBoss && wave == waves.waveLength)
                waves.HandleLoadLevel($"{LevelManager.Bosses}{waves.level}-{GameManager.difficultLevelCampaign + 1}", true);
            else
                waves.HandleLoadLevel(WaveOf(waves, wave), false);
    }

    public override void ShowWave(LevelManager waves) => waves.ShowAllCampainWave();

    public override void Announce(WaveDisplay banners)
    {
        WKDebug.Log(DevId.Quessa, "GameManager.difficultLevelCampaign:" + GameManager.difficultLevelCampaign);
        banners.ShowLevelMode(this, GameManager.levelScene, GameManager.difficultLevelCampaign);
    }

    public override (string, string)? TitleOf(int level, int difficulty) => (Text("title_level_with_value", level), NameOf(difficulty));

    /// <summary>Against a boss, the strongest of the other ships that the player has earned comes to help once.</summary>
    public override int BackUpShip(int revives) =>
        revives > 0 || !LevelManager.instanceExists || !LevelManager.Instance.isBossWave ? -1
            : Enumerable.Range(FirstEarned, SyncDataUtil.MAX_SHIP - FirstEarned + 1).LastOrDefault(IsSpare) - 1;

    /// <summary>
    /// Level 0 has to be ruled out by itself, since it divides evenly too.
    /// </summary>
    protected virtual bool HasBoss(int level) => level > 0 && level % LevelManager.BossEvery == 0;

    /// <summary>The content of a wave, from 1.</summary>
    protected virtual string WaveOf(LevelManager waves, int wave) => $"Level{waves.level}-{wave}";

    protected static string NameOf(int difficulty) => difficulty is >= 0 and <= 2 ? DifficultyTile.NameOf(difficulty) : null;

    /// <summary>
    /// Ships count from 1 here but typeBull from 0, hence the added 1. Without a player the
    /// comparison is with null and holds, so ownership alone decides. When no ship passes,
    /// BackUpShip gets 0 from its search and turns it into -1, for none.
    /// </summary>
    static bool IsSpare(int ship) => ship != PlayerController.Instance.OrNull()?.typeBull + 1 && ItemManager.OwnsShip(ship);

    /// <summary>
    /// The first value depends on difficulty alone, the others on the level alone, and the wave
    /// changes nothing. At level 40 the second begins with 5 + 2 = 7; it stops growing at 15 from
    /// level 200, the third at 20 from level 300.
    /// </summary>
    public override (float, float, float) Rocks(int wave)
    {
        const int FirstIron = 40;
        int level = GameManager.levelScene, difficulty = GameManager.difficultLevelCampaign;
        return (difficulty is CampaignDifficulty.Hard or CampaignDifficulty.Crazy ? 5 * difficulty : 0,
            level >= FirstIron ? Math.Min(5 + 0.05f * level, 15) : 0,
            level >= Stone.FirstExploding ? Math.Min(5 + 0.05f * level, 20) : 0);
    }

    public override bool HasGiftBearers => true;

    public override bool CelebratesWaves => true;

    /// <summary>
    /// The difficulty must be from 0 to 2, as nothing checks it here. BossMode, whose strengths
    /// count from 1, subtracts one before it asks.
    /// </summary>
    public static Color? TintOf(int difficulty) => tints[difficulty];

    public override void Start(GameManager battle) => GameManager.UsePilotSquad();

    /// <summary>
    /// Replaces the base rule instead of narrowing it, so tricks that are refused by default are
    /// allowed here.
    /// </summary>
    public override bool May(ShipTrick trick) => trick != ShipTrick.TurnGolden;

    /// <summary>
    /// Only the level that the saved progress stands at counts, so a boss fought again further back
    /// doesn't.
    /// </summary>
    public override bool IsNextBoss => HasBoss(GameManager.levelScene) && GameManager.levelScene == DecodeData.Get(GAMESTATE.LEVEL);

    public override (string, Color?)? Difficulty =>
        (DifficultyTile.NameOf(GameManager.difficultLevelCampaign), TintOf(GameManager.difficultLevelCampaign));

    public override bool HasCoins => true;

    public override bool SettleWin(GameManager battle) => battle.WinCampaignLevel();

    public override bool SettleLoss(GameManager battle) => battle.LoseCampaignLevel();

    public override bool IsLevel => true;

    public override bool OffersBeforeWin => true;

    /// <summary>
    /// Recommends the player's own level once isPassCampaign is set, and until then the one just
    /// played.
    /// </summary>
    public override void LeaveForHangar() =>
        (ItemManager.isBackSelectLV, ItemManager.levelShowRecommend) = (true, ItemManager.isPassCampaign ? ItemManager.PlayerLevel : GameManager.levelScene);
}
