/*
 * Chooses what a campaign battle loads, announces and offers, and does the same for the tutorial,
 * the special missions and the drone missions. Which of these is running is read from static
 * flags: GameContext.Instance.isTutorial, ItemManager.isSpecialMode and
 * ItemManager.isSpecialDrone. Where both mission flags are tested, the drone comes first, so that
 * a drone mission isn't taken for an ordinary special one. LoadLevel builds the level, LoadWaves
 * then hands the LevelManager one content name per wave, and ShowWave leaves the display to that
 * manager.
 */
namespace Torvane;

/// <summary>A level of the campaign, every fourth with a boss at its end. The tutorial, trials and the missions of ships and drones are played here, too.</summary>
sealed class CampaignMode() : BattleMode(GamePlayMode.Campaign, "Level", "Loading")
{
    /// <summary>The ships before it belong to everybody.</summary>
    const int FirstEarned = 4;

    public override GameManager Manager() => new() { isCampaign = true };

    public override IEnumerable<SceneObject> Parts() => [new("Won level") { new WonLevel() }];

    public override bool HasBoosters => true;

    public override void AddResults(UIGameplay screen)
    {
        if (ItemManager.isSpecialDrone)
            screen.dialogSpecialDroneResult = ShortResult.Add<UIEndDroneSpecial>(screen);
        else if (ItemManager.isSpecialMode)
            screen.dialogSpecialResult = ShortResult.Add<UIEndSpecialMode>(screen);
    }

    public override void LoadLevel(GameManager battle)
    {
        const int FirstWithTraps = 149;
        // A living LevelManager means that a level is in place already, so a second one isn't
        // built over it.
        if (LevelManager.instanceExists)
            return;
        if (GameManager.levelScene >= FirstWithTraps && battle.isCampaign)
            battle.ShowTraps();
        // The tutorial makes no level here. In the callback the level is made before the play is
        // reported.
        if (!GameContext.Instance.isTutorial)
            battle.FindLevel("Level" + GameManager.levelScene, "Level" + GameManager.levelScene, static level =>
            {
                level.Make();
                AnalysticManager.PlayMode(ModePlay.Camgpaign, GameManager.levelScene);
            });
    }

    public override void LoadWaves(LevelManager waves)
    {
        var level = waves.level;
        var isTutorial = GameContext.Instance.isTutorial;
        // Level 0 has to be shut out by hand, since 0 % BossEvery is 0 as well.
        var hasBoss = level > 0 && level % LevelManager.BossEvery == 0 && !isTutorial && !ItemManager.isSpecialMode;
        for (var wave = 1; wave <= waves.waveLength; wave++)
            if (hasBoss && wave == waves.waveLength)
                waves.HandleLoadLevel($"{LevelManager.Bosses}{level}-{GameManager.difficultLevelCampaign + 1}", true);
            else
                waves.HandleLoadLevel(
                    isTutorial ? $"Level1-{wave}"
                    : ItemManager.isSpecialDrone ? "Level" + waves.levelEvent[wave - 1]
                    : ItemManager.isSpecialMode ? $"LevelSpecial{level}-{wave}"
                    : $"Level{level}-{wave}", false);
    }

    public override void ShowFirstWave(LevelManager waves)
    {
        if (!GameContext.Instance.isTutorial)
            ShowWave(waves);
    }

    public override void ShowWave(LevelManager waves) => waves.ShowAllCampainWave();

    public override void Announce(WaveDisplay banners)
    {
        // The && binds first: the tutorial is silent, a special mission is announced, and anything
        // else needs a level above or below 0 and a campaign battle.
        if (GameContext.Instance.isTutorial || !ItemManager.isSpecialMode && (GameManager.levelScene == 0 || !GameManager.Instance.isCampaign))
            return;
        WKDebug.Log(DevId.Quessa, "GameManager.difficultLevelCampaign:" + GameManager.difficultLevelCampaign);
        banners.ShowLevelMode(Kind, GameManager.levelScene, GameManager.difficultLevelCampaign);
    }

    public override (string, string)? TitleOf(int level, int difficulty) =>
        ItemManager.isSpecialDrone
            ? (Text("txt_mission", "D" + ItemManager.levelDroneSpecial), NameOf(ItemManager.GetPassDroneSpecial(ItemManager.levelDroneSpecial)))
        : ItemManager.isSpecialMode ? (Text("txt_mission", (ItemManager.isSpecialSkin ? "SS" : "S") + ItemManager.levelSpecial), Text("txt_ready"))
        : (Text("title_level_with_value", level), NameOf(difficulty));

    /// <summary>Against a boss, the strongest of the other ships that the player has earned comes to help once.</summary>
    public override int BackUpShip(int revives) =>
        revives > 0 || !LevelManager.instanceExists || !LevelManager.Instance.isBossWave || ItemManager.isSpecialMode ? -1
            : Enumerable.Range(FirstEarned, SyncDataUtil.MAX_SHIP - FirstEarned + 1).LastOrDefault(IsSpare) - 1;

    /// <summary>
    /// typeBull counts from 0, hence the + 1. Without a player the left side is compared with null,
    /// which excludes no ship.
    /// </summary>
    static bool IsSpare(int ship) => ship != PlayerController.Instance.OrNull()?.typeBull + 1 && ShipStage.HasLook(ship) && ItemManager.OwnsShip(ship);

    static string NameOf(int difficulty) => difficulty is >= 0 and <= 2 ? DifficultyTile.NameOf(difficulty) : null;
}
