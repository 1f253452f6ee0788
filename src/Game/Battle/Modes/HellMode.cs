/*
 * Builds hell levels out of the hero worlds' own waves and sets the rules for playing them.
 * LoadLevel and LoadWaves form paths from the prefix in Levels, and Find turns paths of that form
 * into templates, so both sides must agree on the format. A path without a dash is a whole level;
 * one with a dash and a digit is a wave. What follows a battle leads back to the heroes or home.
 */
namespace Torvane;

/// <summary>The hardest levels beside the hero worlds: one for each of them. A wave has several parts, and nobody waits between them.</summary>
sealed class HellMode() : BattleMode(GamePlayMode.HellMode, "LevelHell", "LoadingHell")
{
    const int Waves = 3, PartsOfWave = 3;
    const string Levels = "DataLevelHell/LevelHell";

    /// <summary>A level or a wave of one, by its path; null where it is none.</summary>
    public static Template Find(string path)
    {
        // Anything without the prefix, or with a level outside 1 to HeroWorld.Count, is not a hell
        // level.
        if (!path.StartsWith(Levels, StringComparison.Ordinal) || LevelContent.LevelOf(path) is var level && (level < 1 || level > HeroWorld.Count))
            return null;
        if (path.LastIndexOf('-') is var dash && dash < 0)
            return new(path, () => LevelContent.BuildLevel(path, Waves));
        // Those of the world's last levels.
        var parts = HeroWorld.Of(level).WavesOf(HeroWorld.Levels - Waves + (path[^1] - '0')).Take(PartsOfWave);
        // The object is named after the path's last segment, such as LevelHell5-2. The parts are
        // looked up and built only when the template itself is built.
        return new(path, () => new SceneObject(path[(path.LastIndexOf('/') + 1)..]) { new LoadWaveHellMode(), parts.Select(static part => LevelContent.Find("Level" + part).Build()).ToArray() });
    }

    /// <summary>
    /// A level beyond the last world takes the stage of the last one.
    /// </summary>
    public override int Stage => HeroWorld.StageOf(Math.Min(GameManager.levelScene, HeroWorld.Count), HeroWorld.Levels);

    public override bool HasBoosters => true;

    public override Region Region => Region.At(EnvType.Inferno);

    public override void LoadLevel(GameManager battle) =>
        battle.MakeLevel(Levels + GameManager.levelScene, ModePlay.HeroMode, GameManager.levelScene + 50);

    public override void LoadWaves(LevelManager waves)
    {
        for (var wave = 1; wave <= waves.waveLength; wave++)
            waves.LoadHeroWave($"{Levels}{waves.level}-{wave}");
    }

    public override int Revives => 2;

    public override int BackUpShip(int revives) => HeroMode.OfSquad(revives);

    public override int ReviveGold => Torvane.ReviveGold.HeroModeReviveGold(GameManager.levelScene);

    public override bool SettleWin(GameManager battle)
    {
        // A win keeps the boosters; a loss drops them along with life and fuel.
        GameManager.DropLifeAndFuel();
        return true;
    }

    public override bool SettleLoss(GameManager battle)
    {
        GameManager.DropBoosters();
        GameManager.DropLifeAndFuel();
        return true;
    }

    public override void GoOn(UIGameplay screen) => HeroMode.BackToHeroes(screen);

    public override void PlayAgain(UIGameplay screen) => UICustomHero.Show();

    public override void GoHome(UIGameplay screen) => WaitScene.LoadScene("Home");

    public override bool HasQuestItems => false;

    public override void RollForStone(GameManager battle) => battle.SetDropEvolveHeroMode();

    /// <summary>
    /// Levels below the player's current hero level give 3, that level and later ones 5.
    /// </summary>
    public override float StonePercent(GameManager battle) => GameManager.levelScene < battle.currentHeroLevel ? 3 : 5;
}
