namespace Torvane;

/// <summary>The hardest levels beside the hero worlds.</summary>
sealed class HellMode() : BattleMode(GamePlayMode.HellMode, "LevelHell", "LoadingHell")
{
    public override bool HasBoosters => true;

    public override Region Region => Region.At(EnvType.Inferno);

    public override void LoadLevel(GameManager battle) =>
        battle.MakeLevel("DataLevelHell/LevelHell" + GameManager.levelScene, ModePlay.HeroMode, GameManager.levelScene + 50);

    public override void LoadWaves(LevelManager waves)
    {
        for (var wave = 1; wave <= waves.waveLength; wave++)
            waves.LoadHeroWave($"DataLevelHell/LevelHell{waves.level}-{wave}");
    }

    public override int Revives => 2;

    public override int BackUpShip(int revives) => HeroMode.OfSquad(revives);

    public override int ReviveGold => Torvane.ReviveGold.HeroModeReviveGold(GameManager.levelScene);

    public override bool SettleWin(GameManager battle)
    {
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

    public override float StonePercent(GameManager battle) => GameManager.levelScene < battle.currentHeroLevel ? 3 : 5;
}
